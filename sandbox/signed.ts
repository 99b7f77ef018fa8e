/*
 * Turns facts into a text that carries its own signature, and back into facts if the signature
 * fits.
 */
import { createHmac, timingSafeEqual } from 'node:crypto';

const signatureOf = (text: string) =>
  createHmac('sha256', process.env.EXPO_PUBLIC_CLIENT_SECRET ?? '')
    .update(text)
    .digest('base64url');

/** Facts as a text that the hotel recognises as its own, also after a restart. */
export function sign(facts: object) {
  const text = Buffer.from(JSON.stringify(facts)).toString('base64url');
  return `${text}.${signatureOf(text)}`;
}

export function readSigned<Facts>(signed: unknown): Facts | undefined {
  const [text = '', signature = ''] = String(signed).split('.');
  const expected = Buffer.from(signatureOf(text));
  const given = Buffer.from(signature);
  // `timingSafeEqual` throws when the lengths differ, so they are compared first. Parsing waits
  // until the signature has matched.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return JSON.parse(Buffer.from(text, 'base64url').toString());
}
