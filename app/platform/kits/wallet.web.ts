/*
 * No pass can be added here: the check answers false, and downloading or adding one rejects.
 */
import type { Wallet } from './wallet';

const refuse = async (): Promise<never> => {
  throw new Error('A browser has no wallet');
};

export const downloadPass: (address: string, name: string) => Promise<string> = refuse;
export const forgetPasses = () => {};
export const wallet: Wallet = { checkCanAddPass: async () => false, addPassToWallet: refuse };
