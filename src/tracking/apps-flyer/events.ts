import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { Services } from '#/core/services';
import { selectAppsFlyerDisabledEventsConfig } from '#/core/static-config/selectors';
import { getState } from '#/core/store/store';
import { appsFlyerController } from './controller';

type AppsFlyerEvent = keyof Services['attribution'];

/** The operator's configuration can switch single events off. */
function isEventDisabled(eventName: AppsFlyerEvent): boolean {
  const disabled: unknown = selectAppsFlyerDisabledEventsConfig(getState());
  return Array.isArray(disabled) && disabled.includes(eventName);
}

async function dispatch(eventName: AppsFlyerEvent, eventValues: object): Promise<void> {
  if (isEventDisabled(eventName)) {
    getLogger().debug(`[AppsFlyer] event ${eventName} is disabled by config`);
    return;
  }
  try {
    const isSent = await appsFlyerController.dispatchEvent(eventName, eventValues);
    if (isSent) getLogger().debug(`[AppsFlyer] event ${eventName} dispatched`);
  } catch (failure) {
    getLogger().error(
      new AppError(`[AppsFlyer] event ${eventName} dispatch error`, 'AppsFlyerError', failure),
    );
  }
}

export const appsFlyerEventDispatcher: Services['attribution'] = {
  af_login: (values) => void dispatch('af_login', values),
  af_complete_registration: (playerId) =>
    void dispatch('af_complete_registration', { af_registration_method: 'email', user_id: playerId }),
  first_time_deposit: (values) => void dispatch('first_time_deposit', values),
};
