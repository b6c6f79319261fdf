import type { ComponentType } from 'react';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';

type Gate = <Props extends object>(Screen: ComponentType<Props>) => ComponentType<Props>;

/** What may keep a player from playing. Each lets everybody through until responsible gambling provides its own. */
export const withGameplayBlockByTagsChecker: Gate = (Screen) => Screen;
export const withVpnChecker: Gate = (Screen) => Screen;
export const withGeolocationChecker: Gate = (Screen) => Screen;

/** Counts the time that a player spends in a game. */
export function useGameSessionTracking(_: { gameId?: string; hasGameSessionStarted: boolean }): void {}

export const GameplayLimitReachedScreen = () => (
  <ErrorScreen
    title={translate('limits.gameplayLimitReachedTitle')}
    description={translate('limits.gameplayLimitReachedMessage')}
    buttonMessage={translate('labels.close')}
  />
);
