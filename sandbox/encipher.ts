import { createCipheriv, randomBytes } from 'node:crypto';

/** The form of the configuration and localisation answers: base64 IV, "!$", base64 AES-CBC cipher text. */
export function encipherAnswer(answer: unknown, secretKey: string): string {
  const key = Buffer.from(secretKey, 'utf8');
  const iv = randomBytes(16);
  const cipher = createCipheriv(`aes-${key.length * 8}-cbc`, key, iv);
  const text = Buffer.concat([cipher.update(JSON.stringify(answer), 'utf8'), cipher.final()]);
  return `${iv.toString('base64')}!$${text.toString('base64')}`;
}
