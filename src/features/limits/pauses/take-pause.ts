import { limitsApi } from '#/api/back-office/limits';
import { rememberLogin } from '#/api/pipeline/login';
import { settle } from '#/api/pipeline/send-once';
import { getProfileAfresh } from '#/api/player/change-profile';
import { GAMBLING_PAUSE_REASON, type GamblingPause } from '#/constants/limits';
import { selectUserProfile } from '#/core/player/selectors';
import { getState, getStore } from '#/core/store/store';
import { TOAST_TYPES, Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { showUntilRead } from '#/features/cashier/entry';
import { dispatchTrackingUiInteractionSelfExclusion } from '#/tracking/dispatchers/interactions';
import { LIFETIME } from './pause-texts';

/** The back office's names for the kinds of pause. */
const PsPauseTypes = { timeout: 'COOL_OFF', selfExclusion: 'SELF_EXCLUSION' } as const;

const { setCooloffPeriod, setRgClosed } = limitsApi.endpoints;

/**
 * Asks for a break, or closes the account for good. True when it was granted: the back office then ends the player's
 * session by itself.
 */
export async function takePause(type: GamblingPause, value: number, unit: string): Promise<boolean> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  const isForGood = unit === LIFETIME;
  const { dispatch } = getStore();
  const ask = (player: string) =>
    isForGood
      ? dispatch(setRgClosed.initiate({ ecrExternalId: player, rgClosed: true }))
      : dispatch(
          setCooloffPeriod.initiate({
            ecrExternalId: player,
            rgDuration: value,
            periodUnit: `${unit.toUpperCase()}S`,
            type: PsPauseTypes[type],
            comments: GAMBLING_PAUSE_REASON[type],
          }),
        );

  if (!ecrExternalId) {
    Toast.error({ message: translate('labels.unableToComplete') });
    return false;
  }
  const isSameLogin = rememberLogin();
  const outcome = await settle(await ask(ecrExternalId), async () => {
    // Whoever has their pause is no longer let in, not even to their own profile.
    await getProfileAfresh();
    return !isSameLogin();
  });
  if (outcome !== 'done') {
    const message = translate('labels.unableToComplete');
    if (isSameLogin()) Toast.error({ title: translate('errors.somethingWentWrong'), message });
    return false;
  }
  // The logout that follows would take an ordinary notice away.
  showUntilRead({ type: TOAST_TYPES.SUCCESS, message: translate('generic.successful') });
  dispatchTrackingUiInteractionSelfExclusion(PsPauseTypes[type], unit, isForGood ? undefined : value);
  return true;
}
