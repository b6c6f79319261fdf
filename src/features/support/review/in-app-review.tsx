import { StyleSheet, View } from 'react-native';
import { rememberLogin } from '#/api/pipeline/login';
import { playerDataApi } from '#/api/platform-layer/player-data';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import { getState, getStore } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { sleep } from '#/core/utils/timing';
import { storeReview } from '#/platform/store-review';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { mayAskAgain, type ReviewAnswer, readReviewRecord, withAnswer } from './review-record';

const LONGEST_WAIT = 3000;

/** Asks the player to rate the app, unless they have answered lately. Tells whether they were asked. */
export async function requestCustomReview(): Promise<boolean> {
  const settings = selectMobileAppConfig(getState())?.in_app_review_config;
  if (!settings?.android_enabled) return false;
  const isSameLogin = rememberLogin();
  const isHere = rememberPlace();
  const custom = await readCustomData();
  if (!custom || !mayAskAgain(readReviewRecord(custom), settings)) return false;
  if (!(await isStoreReviewAvailable()) || !isSameLogin() || !isHere()) return false;
  showAppReviewModal(async (answer) => {
    if (answer === 'yes') await reviewInStore();
    if (isSameLogin()) await saveAnswer(answer, isSameLogin);
  });
  return true;
}

/** Everything that is kept with the player; nothing when it cannot be read. */
async function readCustomData(): Promise<Record<string, unknown> | undefined> {
  const { initiate } = playerDataApi.endpoints.getCustomPlayerData;
  const { data, isSuccess } = await getStore().dispatch(
    initiate(undefined, { subscribe: false, forceRefetch: true }),
  );
  return isSuccess ? (data.data?.meta?.custom ?? {}) : undefined;
}

async function isStoreReviewAvailable(): Promise<boolean> {
  const isAvailable = await Promise.race([storeReview.isAvailable().catch(() => false), sleep(LONGEST_WAIT)]);
  if (!isAvailable) getLogger().debug('[InAppReview] Store review not available or timed out');
  return isAvailable === true;
}

async function reviewInStore(): Promise<void> {
  try {
    await storeReview.request();
  } catch (failure) {
    logFailure('Store review failed', failure);
  }
}

/** The whole record is written back, so it is read again first: others keep their data in it. */
async function saveAnswer(answer: ReviewAnswer, isSameLogin: () => boolean): Promise<void> {
  try {
    const custom = await readCustomData();
    if (!custom) throw new Error('The custom data could not be read');
    if (!isSameLogin()) return;
    const data = { ...custom, appReview: withAnswer(readReviewRecord(custom), answer) };
    await getStore()
      .dispatch(playerDataApi.endpoints.saveCustomPlayerData.initiate({ data }, { track: false }))
      .unwrap();
  } catch (failure) {
    logFailure('Persist failed', failure);
  }
}

const logFailure = (message: string, cause: unknown) =>
  getLogger().error(new AppError(`[InAppReview] - ${message}`, 'InAppReviewError', cause));

function showAppReviewModal(onAnswer: (answer: ReviewAnswer) => void): void {
  ConfirmationModal.show({
    name: 'AppReviewModal',
    headerContent: (
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {translate('appReview.title')}
        </Text>
        <Text style={styles.message}>{translate('appReview.message')}</Text>
      </View>
    ),
    buttonsDirection: 'column',
    buttons: [
      { title: translate('appReview.rateNow'), onPress: () => onAnswer('yes') },
      { title: translate('appReview.rateLater'), color: 'secondary', onPress: () => onAnswer('later') },
      { title: translate('appReview.noThanks'), type: 'clear', onPress: () => onAnswer('no') },
    ],
  });
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: scale(10) },
  title: { fontSize: scale(18), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  message: { fontSize: scale(15), textAlign: 'center', color: AppColors.textPrimary },
});
