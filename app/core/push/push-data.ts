import type { Id } from '#/core/records';

export type PushData = Record<string, unknown>;

/** What every push source hands to the push worker. */
export interface PushRequest {
  title?: string;
  body?: string;
  data: PushData;
  /** True when the person opened the message, false when it only arrived. */
  user_interaction: boolean;
}

export const isData = (value: unknown): value is PushData =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Some messages hold their fields in a record of their own. */
export const innerData = (data: PushData) => (isData(data.data) ? data.data : data);

export const textIn = (value: unknown) => (typeof value === 'string' ? value : '');

export const idIn = (value: unknown): Id | undefined =>
  typeof value === 'number' || (typeof value === 'string' && value !== '') ? value : undefined;

/** Numbers arrive as texts; 0 stands for what is none. */
export const numberIn = (value: unknown) => Number(idIn(value)) || 0;
