import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';

/** Counts the time that a player spends in a game. */
export function useGameSessionTracking(_: { gameId?: string; hasGameSessionStarted: boolean }): void {}

export const GameplayLimitReachedScreen = () => (
  <ErrorScreen
    title={translate('limits.gameplayLimitReachedTitle')}
    description={translate('limits.gameplayLimitReachedMessage')}
    buttonMessage={translate('labels.close')}
  />
);
