/*
 * Makes base32 secrets and derives six-digit codes from them, one per 30-second step, while the
 * check also accepts the step before and the step after.
 */
import { createHmac, randomBytes } from 'node:crypto';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const STEP = 30_000;

export const newSecret = () => Array.from(randomBytes(32), (byte) => ALPHABET[byte % 32]).join('');

/** The code that an authenticator app shows for the secret at that moment. */
export function totp(secret: string, time = Date.now()): string {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(time / STEP)));
  const digest = createHmac('sha1', fromBase32(secret)).update(counter).digest();
  // The SHA-1 digest has 20 bytes, so reading four from an offset of at most 15 stays inside it.
  const offset = (digest.at(-1) ?? 0) & 15;
  const number = digest.readUInt32BE(offset) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

/** Phones' clocks differ a little. */
export const isTotpValid = (secret: string, code: string) =>
  [-STEP, 0, STEP].some((drift) => totp(secret, Date.now() + drift) === code);

function fromBase32(text: string): Buffer {
  const bits = Array.from(text, (letter) => ALPHABET.indexOf(letter).toString(2).padStart(5, '0')).join('');
  // Bits that don't fill a byte are dropped; 32 letters give 160 bits, exactly 20 bytes.
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
}
