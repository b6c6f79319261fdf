import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useLazyGetUserKYCVerificationDetailsQuery } from '#/api/back-office/verification';
import { useKycVerification } from '#/api/player/use-verification';
import { KYC_STATUS, type KycStatus } from '#/constants/bonuses';
import { translate } from '#/core/translation/i18n';
import { Warning } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { EmptyMessage } from '#/ui/lists/EmptyMessage';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { ProgressBar } from '../ProgressBar';
import { KYC_CATEGORIES, type KYCMethod } from '../vocabulary';
import { VerificationItem } from './VerificationItem';

const METHODS = Object.keys(KYC_CATEGORIES) as KYCMethod[];
const HIDDEN: readonly KycStatus[] = [KYC_STATUS.NEW, KYC_STATUS.EXPIRED];

/** The kinds of document that the back office has asked about, and where each stands. */
export function VerificationScreen() {
  const [refresh, { isFetching }] = useLazyGetUserKYCVerificationDetailsQuery();
  return (
    <ModalLayout testID="VerificationScreen-root">
      <View style={styles.progress}>{isFetching && <ProgressBar />}</View>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={isFetching} onRefresh={() => refresh()} colors={[AppColors.primary]} />
        }
        contentContainerStyle={styles.content}
      >
        <Verification />
      </ScrollView>
    </ModalLayout>
  );
}

export function Verification() {
  const {
    currentData: details,
    isFetching,
    isError,
    refetch,
    isKycRequested,
    isKycInProgress,
  } = useKycVerification();
  // Nobody may read that nothing is wanted of them before that is known.
  if (!details && isError) {
    return (
      <EmptyMessage
        picture={Warning}
        title={translate('errors.somethingWentWrong')}
        description={translate('errors.pageErrorCaption')}
      >
        <Button size="lg" title={translate('generic.tryAgain')} onPress={refetch} />
      </EmptyMessage>
    );
  }
  if (!details) return <Loader />;

  const headline =
    isKycRequested || isKycInProgress ? 'verification.messageRequested' : 'verification.headline';
  return (
    <>
      <RenderHTML
        html={translate(headline)}
        baseStyle={styles.headline}
        tagsStyles={{ p: styles.headline }}
      />
      {METHODS.map((method, index) => {
        const status = details[KYC_CATEGORIES[method].detailsField]?.verificationStatus;
        if (!status || HIDDEN.includes(status)) return null;
        return (
          <VerificationItem
            key={method}
            method={method}
            status={status}
            index={index}
            isLoading={isFetching}
          />
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  progress: { height: scale(3) },
  content: {
    flexGrow: 1,
    gap: scale(12),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingVertical: scale(20),
  },
  headline: { fontSize: scale(15), lineHeight: scale(22), fontWeight: '600', textAlign: 'center' },
});
