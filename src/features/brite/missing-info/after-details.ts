/*
 * Shows a success toast and then, one after the other, up to two notices, each held back unless
 * its feature flag is set and the login noted at the start is still the same after the wait.
 */
import { rememberLogin } from '#/api/pipeline/login';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { getState } from '#/core/store/store';
import { DEFAULT_TOAST_DURATION, Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { sleep } from '#/core/utils/timing';
import { getNoticeDuration, remindOfLimits, warnOfGambling } from '../player-notices';

const LIMITS_TOAST_DELAY = 4000;

/** What a new player is told once the details are in, one notice after the other. */
export async function welcomePlayer(): Promise<void> {
  const isSameLogin = rememberLogin();
  const { show_rg_warning_message, brite_compliance_features } = selectFeatureFlags(getState()) ?? {};
  Toast.success({ title: translate('snackbar.success') });

  await sleep(DEFAULT_TOAST_DURATION);
  if (show_rg_warning_message && isSameLogin()) {
    warnOfGambling();
    // Leaves the first notice its own duration plus four seconds; where it is skipped, the second
    // follows the toast directly.
    await sleep(getNoticeDuration() + LIMITS_TOAST_DELAY);
  }
  if (brite_compliance_features && isSameLogin()) remindOfLimits();
}
