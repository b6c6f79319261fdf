import type { ComponentType } from 'react';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { GameplayBlockGate } from './GameplayBlockGate';
import { GeolocationGate } from './location/GeolocationGate';
import { VpnCheckerGate } from './VpnCheckerGate';

/**
 * Lets a player reach a screen with a game only from where and for whom the operator may offer it. Each gate is
 * asked only once the one before has opened. A visitor, who plays no money, walks past them.
 */
export const withPlayGates = <Props extends object>(Screen: ComponentType<Props>) =>
  function GatedScreen(props: Props) {
    const screen = <Screen {...props} />;
    if (!useAppSelector(selectIsLoggedIn)) return screen;
    return (
      <GameplayBlockGate>
        <VpnCheckerGate>
          <GeolocationGate>{screen}</GeolocationGate>
        </VpnCheckerGate>
      </GameplayBlockGate>
    );
  };
