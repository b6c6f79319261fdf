import { getErrorTranslationKey } from '#/constants/error-translations';
import type { ApiErrorResult } from '#/core/requests/caches';
import { mapOstrixErrorMessage } from '#/core/translation/error-messages';
import { translate, translateServed } from '#/core/translation/i18n';
import { getErrorDescriptionContent } from './error-description';

type Context = Record<string, unknown>;

/** A game that cannot be played, with what the error page says about it. */
export class BaseError extends Error {
  constructor(
    message: string,
    override readonly name: string = 'BaseError',
    readonly context: Context = {},
  ) {
    super(message);
  }

  get errorDescription() {
    return getErrorDescriptionContent(this.name, this);
  }
}

export class GameLoadError extends BaseError {
  constructor(message = 'Game Load Error', context?: Context) {
    super(message, 'GameLoadError', context);
  }
}

export class MissingGameError extends BaseError {
  constructor(context?: Context) {
    super('Game Not Found', 'MissingGameError', context);
  }
}

export class GameplayLocationBlockError extends BaseError {
  constructor(context?: Context) {
    super('Gameplay blocked for location', 'GameplayLocationBlockError', context);
  }
}

const GENERIC = 'errors.genericGameLoadError';

/** The platform layer's refusal: a text key, or a record with one or more codes. */
interface RefusalBody extends Context {
  data?: string | { code?: number | string | Record<string, unknown> } | null;
}

export const genericGameLoadError = () => new GameLoadError(translate(GENERIC));

export function getGameFetchingErrorMessage({ status, data }: ApiErrorResult): BaseError {
  const body = typeof data === 'object' && data ? (data as RefusalBody) : {};
  if (status === 404) return new MissingGameError(body);
  if (status === 403) return new GameplayLocationBlockError(body);
  return new GameLoadError(explain(body) || translate(GENERIC), body);
}

function explain({ data }: RefusalBody): string {
  if (typeof data === 'string') return translateServed(data);
  const code = data?.code;
  return typeof code === 'object'
    ? mapOstrixErrorMessage(code)
    : translate(getErrorTranslationKey(code, 'games'));
}

/** The player's own limit ended the play, which is no failure of the game. */
export function isLimitReached(failure: ApiErrorResult | undefined): boolean {
  const code = (failure?.data as RefusalBody | undefined)?.data;
  return typeof code === 'object' && typeof code?.code === 'string' && /limit/i.test(code.code);
}
