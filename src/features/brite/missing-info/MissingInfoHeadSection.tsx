/*
 * Shows the top of the screen for missing details: a picture, a headline, a greeting and, where
 * needed, a notice about a deposit. Greeting and UnfinishedDeposit both read authDepositSignal and
 * share its outcomes between them. A successful deposit can appear only in the greeting, with
 * amount and balance, and any other outcome only in the notice. Without an outcome there is just
 * the plain greeting.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useTotalBalance } from '#/api/player/use-balance';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { selectUserProfile } from '#/core/player/selectors';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { Checkmark } from '#/icons/pictures';
import { escapeHtml } from '#/ui/html/escape-html';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ImgIx } from '#/ui/images/ImgIx';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { authDepositSignal } from '../payment/auth-deposit';

export const MissingInfoHeadSection = () => (
  <LinearGradient style={styles.panel}>
    <View style={styles.picture}>
      <ImgIx src="/icons/confetti.svg" {...CONFETTI} containerStyle={styles.confetti} aria-hidden />
      <SvgXml xml={Checkmark} {...CHECKMARK} aria-hidden />
    </View>
    <View style={styles.headings}>
      <Text accessibilityRole="header" style={styles.headline}>
        {translate('brite.postRegisterHeaderTitle')}
      </Text>
      <Greeting />
      <UnfinishedDeposit />
    </View>
  </LinearGradient>
);

/** Where the regulator wants it, a player who has deposited while logging in reads what became of the money. */
function Greeting() {
  const firstName = useAppSelector(selectUserProfile)?.firstName;
  const isCompliance = Boolean(useFeatureFlags()?.brite_compliance_features);
  // Both fields come from one signal, so amount and outcome belong to the same deposit.
  const { amount, outcome } = useSignalValue(authDepositSignal);
  // Any other outcome counts as 0, so an amount under review is not announced as received.
  const deposit = outcome === 'Successful' ? amount : 0;
  const [balance] = useTotalBalance();
  const unit = useUserCurrencySymbol();
  const showAmount = (amount: number) => formatMoney(amount, unit);

  // With the feature on, a successful 150 gives the long text; with it off, or with an amount of
  // 0, the short one is used.
  const hasDeposited = isCompliance && deposit !== 0;
  // The balance is waited for only when the text will name it. A balance of 0 is a known value and
  // does not keep the placeholder up.
  if (!firstName || (hasDeposited && balance === undefined)) {
    return <MissingInfoHeadSectionSkeleton isCompliance={isCompliance} />;
  }
  if (!hasDeposited) {
    return <Text style={styles.greeting}>{translate('brite.postRegisterDescription', { firstName })}</Text>;
  }
  // The name is escaped because the player chose it and the result is rendered as HTML; a name
  // containing < would otherwise break the markup.
  const html = translate('brite.completeRegistrationWithDepositInfo', {
    firstName: escapeHtml(firstName),
    deposit: showAmount(deposit),
    balance: showAmount(balance ?? 0),
  });
  return <RenderHTML html={html} baseStyle={greeting} tagsStyles={{ p: { marginBottom: scale(4) } }} />;
}

/** Whoever has paid, or believes so, reads what became of it: nobody is to pay a second time. */
function UnfinishedDeposit() {
  const { outcome } = useSignalValue(authDepositSignal);
  // Nothing was paid, or the greeting deals with it. What remains is either under review or shown
  // as failed.
  if (!outcome || outcome === 'Successful') return null;
  return (
    <View accessibilityRole="alert">
      {outcome === 'Processing' ? (
        <>
          <Text style={styles.deposit}>{translate('OstrixCashier.receiptTxUnderReviewTitle')}</Text>
          <Text style={styles.greeting}>{translate('OstrixCashier.receiptTxUnderReviewMsg')}</Text>
        </>
      ) : (
        <Text style={styles.deposit}>{translate('brite.depositFailedLogin')}</Text>
      )}
    </View>
  );
}

/**
 * Four bars stand in for the longer deposit text and two for the short greeting, so the page moves
 * less when the text arrives. The flag alone decides, as the placeholder can show before the name
 * is known.
 */
const MissingInfoHeadSectionSkeleton = ({ isCompliance }: { isCompliance: boolean }) => (
  <SkeletonPlaceholder
    layout={(isCompliance ? [250, 270, 250, 230] : [250, 270]).map((width) => ({
      width: scale(width),
      height: scale(14),
      borderRadius: scale(4),
    }))}
    containerStyle={styles.skeleton}
  />
);

/**
 * Sizes both the confetti and the box around it; the confetti lies absolutely in that box, so the
 * checkmark is centred over it.
 */
const CONFETTI = { width: scale(196), height: scale(140) };
const CHECKMARK = { width: scale(80), height: scale(110) };

/**
 * A plain object, because RenderHTML takes it as its base style while the style sheet below reuses
 * it. It must stand above that sheet, which reads it as the module loads; the same goes for
 * CONFETTI.
 */
const greeting = {
  fontSize: scale(14),
  lineHeight: scale(20),
  textAlign: 'center',
  color: AppColors.textPrimary,
} as const;

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    paddingVertical: scale(16),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  picture: { ...CONFETTI, alignItems: 'center', justifyContent: 'center' },
  confetti: StyleSheet.absoluteFill,
  /** Reaches into the picture, whose lower edge is empty. */
  headings: { alignItems: 'center', gap: scale(6), marginTop: scale(-14) },
  headline: { fontSize: scale(24), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  greeting,
  deposit: { ...greeting, fontWeight: '600' },
  skeleton: { alignItems: 'center', gap: scale(6) },
});
