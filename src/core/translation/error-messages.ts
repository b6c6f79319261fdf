import { getErrorTranslationKey, type PlatformErrorCategory } from '#/constants/error-translations';
import type { AuthErrorData } from '#/core/auth/types';
import { translate, translateServed } from './i18n';

/** What a back end's code means to the player; nothing for one that the app does not know. */
export function getErrorMessage(
  code: string | number | null | undefined,
  group?: PlatformErrorCategory,
): string | undefined {
  const key = getErrorTranslationKey(code, group);
  return key && translate(key);
}

/** One line for each message; of a record its names are the messages. */
export function mapOstrixErrorMessage(
  messages: AuthErrorData['message'],
  group?: PlatformErrorCategory,
): string {
  const list = typeof messages === 'object' && !Array.isArray(messages) ? Object.keys(messages) : messages;
  return [list ?? []]
    .flat()
    .map((message) => translateServed(getErrorTranslationKey(message, group) ?? message))
    .join('\n');
}
