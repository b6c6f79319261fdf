import { lookup } from '#/constants/table';
import { translate } from '#/core/translation/i18n';
import { Lost } from '#/icons/pictures';

const KNOWN = {
  MissingGameError: 'gameNotFound',
  GameplayLocationBlockError: 'gameplayLocationBlock',
} as const;

/** What the error page says when a game could not be opened. */
export function getErrorDescriptionContent(name: string, error?: { message?: string }) {
  const kind = lookup(KNOWN, name) ?? 'somethingWentWrong';
  const isAboutGame = name in KNOWN || name === 'GameLoadError';
  return {
    icon: Lost,
    errTitle: translate(`errors.${kind}Title`),
    errMessage: (name === 'GameLoadError' && error?.message) || translate(`errors.${kind}Message`),
    backToText: translate(isAboutGame ? 'errors.backToGames' : 'errors.backToHome'),
  };
}
