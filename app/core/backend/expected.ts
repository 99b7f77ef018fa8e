/** Looks at the data of an answer once, where it arrives: is it the kind of thing that was asked for? */
export type Expected<Data> = (data: unknown) => data is Data;

const isRecord = (data: unknown): data is Record<string, unknown> =>
  typeof data === 'object' && data !== null && !Array.isArray(data);

/** A record that has the fields without which nobody can use it: `record<AccountInfo>('id')`. */
export const record =
  <Data extends object>(...needed: (keyof Data & string)[]): Expected<Data> =>
  (data): data is Data =>
    isRecord(data) && needed.every((field) => data[field] !== undefined && data[field] !== null);

export const list =
  <Member>(): Expected<Member[]> =>
  (data): data is Member[] =>
    Array.isArray(data);

/** For a command: that it was answered is all there is to know. A page of somebody else's is no answer. */
export const done: Expected<unknown> = (data): data is unknown => typeof data !== 'string';
