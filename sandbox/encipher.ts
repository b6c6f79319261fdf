import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto';

/** The form of the configuration and localisation answers: base64 IV, "!$", base64 AES-CBC cipher text. */
export function encipherAnswer(answer: unknown, secretKey: string): string {
  const key = Buffer.from(secretKey, 'utf8');
  const iv = randomBytes(16);
  const cipher = createCipheriv(`aes-${key.length * 8}-cbc`, key, iv);
  const text = Buffer.concat([cipher.update(JSON.stringify(answer), 'utf8'), cipher.final()]);
  return `${iv.toString('base64')}!$${text.toString('base64')}`;
}

/** Opens the body of a back-office request: OpenSSL's salted format, with the request path as passphrase. */
export function decipherBody(cipherText: string, passphrase: string): string {
  const bytes = Buffer.from(cipherText, 'base64');
  const digest = (block: Buffer) =>
    createHash('md5').update(block).update(passphrase).update(bytes.subarray(8, 16)).digest();
  const first = digest(Buffer.alloc(0));
  const second = digest(first);
  const decipher = createDecipheriv('aes-256-cbc', Buffer.concat([first, second]), digest(second));
  return Buffer.concat([decipher.update(bytes.subarray(16)), decipher.final()]).toString('utf8');
}
