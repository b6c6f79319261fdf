import { type ReactNode, useState } from 'react';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { UnavailablePage } from '#/ui/errors/UnavailablePage';

/**
 * A screen of the bank's flow, which a link can name in every market. One that is open stays: the switch may be turned
 * while the player pays.
 */
export function withBriteAuthCheck<Props extends object>(Screen: (props: Props) => ReactNode) {
  return function BriteAuthCheck(props: Props) {
    const [isAvailable] = useState(useIsBriteAuthFlow().isBriteAuthFlow);
    return isAvailable ? <Screen {...props} /> : <UnavailablePage />;
  };
}
