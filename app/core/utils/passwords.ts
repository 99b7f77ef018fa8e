import { randomBytes } from '#/platform/random';

const CAPITALS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';
const DIGITS = '0123456789';
const SYMBOLS = '!@#$%^&*()';

function charOf(alphabet: string): string {
  const [byte = 0] = randomBytes(1);
  // The bytes beyond the last whole round would favour the alphabet's first characters.
  const fair = 256 - (256 % alphabet.length);
  return byte < fair ? alphabet.charAt(byte % alphabet.length) : charOf(alphabet);
}

const fiveOf = (alphabet: string) => Array.from({ length: 5 }, () => charOf(alphabet)).join('');

export const bigChar = () => fiveOf(CAPITALS + DIGITS + SYMBOLS);
export const smallChar = () => fiveOf(CAPITALS.toLowerCase());
export const numberChar = () => fiveOf(DIGITS);
export const uniqueChar = () => fiveOf(SYMBOLS);

/** For an account whose owner signs in through another service and never types a password. */
export const getPassword = () => bigChar() + smallChar() + numberChar() + uniqueChar();
