import { Linking } from 'react-native';
import { fundsApi } from '#/api/back-office/funds';
import { rememberLogin } from '#/api/pipeline/login';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation, rememberPlace } from '#/core/navigation/root-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import type { ChatTopic } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { waitShortly } from '#/core/utils/timing';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { ContactSupportVariant, fetchAvailability, showContactServiceUnavailableToast } from './availability';
import { chatService } from './chat-service';

export { chatService } from './chat-service';
export { intercomClient } from './intercom-client';

/** Most players with a withdrawal under way want to know about it: it is shown first. */
export async function openChat(topic?: ChatTopic): Promise<void> {
  const isSameLogin = rememberLogin();
  const isHere = rememberPlace();
  // Side by side, so that on a slow line the two waits do not add up.
  const [isWithdrawalPending] = await LoadingOverlay.during(
    Promise.all([hasPendingCashouts(), chatService.init()]),
  );
  if (!isSameLogin() || !isHere()) return;
  if (isWithdrawalPending) RootNavigation.navigate('PendingTransactionModal');
  else await chatService.openChat(topic);
}

async function hasPendingCashouts(): Promise<boolean> {
  const state = getState();
  const ecrExternalId = selectUserProfile(state)?.ecrExternalID;
  const isShownFirst = selectFeatureFlags(state)?.pending_transactions_screen;
  if (!isShownFirst || !selectIsLoggedIn(state) || !ecrExternalId) return false;
  const { initiate } = fundsApi.endpoints.getPendingCashouts;
  const { data } = await getStore().dispatch(initiate({ ecrExternalId }, { subscribe: false }));
  return Boolean(data?.length);
}

/** Takes an address or a whole "mailto:" link; by default the support address. */
export async function openEmail(address?: string): Promise<void> {
  const isHere = rememberPlace();
  const config = await LoadingOverlay.during(waitShortly(fetchAvailability())).catch((configError) => {
    getLogger().warn('Failed to fetch chat availability config', { configError });
    return undefined;
  });
  if (!isHere()) return;
  if (showContactServiceUnavailableToast({ config, variant: ContactSupportVariant.Email })) return;
  try {
    await Linking.openURL(getEmailUrl(address));
  } catch (openEmailError) {
    getLogger().warn('Failed to open support email', { openEmailError });
  }
}

const getEmailUrl = (address = translate('info.supportEmail')) =>
  address.startsWith('mailto:') ? address : `mailto:${address.trim()}`;
