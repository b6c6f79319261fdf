import { getItem, setItem } from 'expo-secure-store';
import { randomBytes } from '#/platform/random';

/** A random text of 32 characters, made once per installation and kept in the phone's key store. */
export function getSecureKey(name: string): string | undefined {
  const kept = getItem(name);
  if (kept) return kept;
  const key = Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  setItem(name, key);
  return key;
}
