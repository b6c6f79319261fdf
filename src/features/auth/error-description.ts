import { translate } from '#/core/translation/i18n';
import { Lost } from '#/icons/pictures';

const KNOWN: Record<string, string> = {
  MissingGameError: 'gameNotFound',
  GameplayLocationBlockError: 'gameplayLocationBlock',
};

/** What the error page says when a game could not be opened. */
export function getErrorDescriptionContent(name: string, error?: { message?: string }) {
  const kind = KNOWN[name] ?? 'somethingWentWrong';
  const isAboutGame = name in KNOWN || name === 'GameLoadError';
  return {
    icon: Lost,
    errTitle: translate(`errors.${kind}Title`),
    errMessage: (name === 'GameLoadError' && error?.message) || translate(`errors.${kind}Message`),
    backToText: translate(isAboutGame ? 'errors.backToGames' : 'errors.backToHome'),
  };
}
