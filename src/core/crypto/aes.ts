import { cbc } from '@noble/ciphers/aes.js';
import { bytesToUtf8, concatBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';
import { randomBytes } from '#/platform/random';
import { bytesFromBase64, bytesToBase64 } from './base64';

/** OpenSSL's salted passphrase format: the mark, 8 bytes of salt, then the cipher text. */
const MARK = utf8ToBytes('Salted__');

export function encryptAES(text: string, passphrase: string): string {
  const salt = randomBytes(8);
  return bytesToBase64(concatBytes(MARK, salt, openCipher(passphrase, salt).encrypt(utf8ToBytes(text))));
}

export function decryptAES(cipherText: string, passphrase: string): string {
  const bytes = bytesFromBase64(cipherText);
  if (!MARK.every((byte, at) => byte === bytes[at])) throw new Error('Not a salted cipher text');
  return bytesToUtf8(openCipher(passphrase, bytes.subarray(8, 16)).decrypt(bytes.subarray(16)));
}

function openCipher(passphrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(secret);
  const second = md5(concatBytes(first, secret));
  const iv = md5(concatBytes(second, secret));
  return cbc(concatBytes(first, second), iv);
}

/** Reads an answer of the front-end API: base64 of the initialisation vector, "!$", base64 of the cipher text. */
export function decryptAnswer(text: string, key: string): string {
  const [iv = '', cipherText = ''] = text.split('!$');
  return bytesToUtf8(cbc(utf8ToBytes(key), bytesFromBase64(iv)).decrypt(bytesFromBase64(cipherText)));
}
