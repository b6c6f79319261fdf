import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { WEB_MOBILE_ROUTES_MAP } from '#/core/navigation/web-routes';
import { selectLimitsNotificationTimeOutMs } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';

/** Unless the operator says for how long, a notice stays until the player closes it. */
export const getNoticeDuration = () => selectLimitsNotificationTimeOutMs(getState()) || -1;

export const warnOfGambling = () =>
  show(translate('responsibleGaming.warningMessage'), WEB_MOBILE_ROUTES_MAP.RESPONSIBLE_GAMBLING_ROUTE);

export const remindOfLimits = () =>
  show(translate('generic.setLimitsInfo'), WEB_MOBILE_ROUTES_MAP.GAMBLING_LIMITS_ROUTE);

/** A press leads to where the player can do something about it. */
const show = (message: string, target: NavigationTarget) =>
  Toast.show({
    message,
    type: 'LIGHT',
    position: 'bottom',
    duration: getNoticeDuration(),
    onPress: () => RootNavigation.open(target),
    onClose: voidFn,
  });
