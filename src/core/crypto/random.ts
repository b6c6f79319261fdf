/*
 * Turns random bytes into identifiers: URL-safe ids of a chosen length, and version 4 UUIDs.
 */
import { randomBytes } from '#/platform/random';

/** 64 characters, so that every one is as likely as the next. */
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

export const randomId = (length: number): string =>
  Array.from(randomBytes(length), (byte) => ALPHABET.charAt(byte % 64)).join('');

export function uuidV4(): string {
  const hex = Array.from(randomBytes(16), (byte, at) => {
    // The high four bits become the version: 0xab turns into 0x4b.
    if (at === 6) return (byte & 0x0f) | 0x40;
    // The top two bits become 10, so this group starts with 8, 9, a or b.
    if (at === 8) return (byte & 0x3f) | 0x80;
    return byte;
  })
    .map((byte) => byte.toString(16).padStart(2, '0'))
    .join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
