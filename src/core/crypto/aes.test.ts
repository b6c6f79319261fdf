/*
 * Checks both cipher text formats of the app against OpenSSL's output, and the hash on a letter
 * outside ASCII.
 */
import { decryptAES, decryptAnswer, encryptAES } from './aes';
import { hashSha256 } from './sha256';

test('reads what OpenSSL writes, and its own texts, whatever the letters', () => {
  // printf 'Hyvää päivää' | openssl enc -aes-256-cbc -md md5 -a -S 0102030405060708 -pass pass:key
  expect(decryptAES('U2FsdGVkX18BAgMEBQYHCPZyzO5U1dGdOgxzGsN5TL5nLR74nv40/yWXsOjyIVJ9', 'key')).toBe(
    'Hyvää päivää',
  );

  const cipherText = encryptAES('{"name":"Ämne €"}', 'ecr/ups/getUserProfile');
  // Each encryption draws a new 8-byte salt, and key and vector derive from it, so equal inputs
  // give different texts.
  expect(cipherText).not.toBe(encryptAES('{"name":"Ämne €"}', 'ecr/ups/getUserProfile'));
  expect(decryptAES(cipherText, 'ecr/ups/getUserProfile')).toBe('{"name":"Ämne €"}');
  // The leading mark is compared before anything is deciphered, so text without it throws.
  expect(() => decryptAES(btoa('no salt here, only text'), 'key')).toThrow();
});

test('deciphers an answer that carries its initialisation vector', () => {
  // echo -n '{"market":"fi"}' | openssl enc -aes-128-cbc -K <sixteen-byte-key> -iv 30…30 -a
  const iv = btoa('0'.repeat(16));
  // Only the first two parts around "!$" are read; a third is dropped.
  expect(decryptAnswer(`${iv}!$3mg4YLkR8qph5FGYwFlnmg==!$ignored`, 'sixteen-byte-key')).toBe(
    '{"market":"fi"}',
  );
});

test('hashes the UTF-8 bytes', async () => {
  expect(await hashSha256('ä')).toBe('33e6d73fee82904c8d7afb78de1154d1e8dc2a0edb08120e63df5b9385c2d9cc');
});
