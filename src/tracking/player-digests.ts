import { selectUserInfo } from '#/core/auth/selectors';
import { digestSha256 } from '#/core/crypto/sha256';
import { getState } from '#/core/store/store';

/** Analytics know the player by digests only. They are made at once, so that no logout can come in between. */
const normalizeAndHash = (text: string) => digestSha256(text.trim().toLowerCase());

export const hashIfSet = (text: string): string => (text ? digestSha256(text) : '');

/** Their provider ignores dots in an address, so one player may write it in several ways. */
const DOTLESS_MAIL_DOMAINS = ['gmail.com', 'googlemail.com'];

export function normalizeAndHashEmail(email: string): string {
  if (!email) return '';
  const [name = '', domain = ''] = email.trim().toLowerCase().split('@');
  return normalizeAndHash(
    DOTLESS_MAIL_DOMAINS.includes(domain) ? `${name.replaceAll('.', '')}@${domain}` : email,
  );
}

export function normalizeAndHashPhoneNumberE164(prefix: string, number: string): string {
  const [code, rest] = [prefix, number].map((part) => part.replaceAll(/\D/g, ''));
  return code && rest ? normalizeAndHash(`+${code}${rest}`) : '';
}

let lastSession = { id: '', digest: '' };

/** The back-office session id opens the player's socket, so it never goes out itself. */
export function getClientSessionId(): string {
  const id = selectUserInfo(getState())?.pragmaticSessionId ?? '';
  if (id !== lastSession.id) lastSession = { id, digest: hashIfSet(id) };
  return lastSession.digest;
}
