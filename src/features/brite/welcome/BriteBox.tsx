/*
 * Lays out the box in which a visitor starts a bank payment: steps, headings, a notice of
 * maintenance if there is one, the amounts, small print and logos, from top to bottom. It holds no
 * payment logic; the amount selector is only told that nobody is logged in. The headings come from
 * the caller, and the step labels are translated here.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { StepProgressIndicator } from '#/ui/steps/StepProgressIndicator';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BriteAmountSelector } from '../amounts/BriteAmountSelector';
import type { BriteMaintenanceMessageVariant } from '../rules/constants';
import { BriteDisclaimer } from './BriteDisclaimer';
import { BriteMaintenanceInfo, useIsMaintenance } from './BriteMaintenanceInfo';
import type { Headings } from './headings';
import { PaymentProviders } from './PaymentProviders';

/**
 * Not quite opaque, so a little of the picture behind the box shows through.
 */
const OVERLAY = alpha(AppColors.black, 0.95);

interface Props extends Headings {
  /** Where the box stands; without it, it says nothing of maintenance. */
  briteMaintenanceVariant?: BriteMaintenanceMessageVariant;
}

/** Choose an amount, pay with your bank, and you are in: the door of a market without forms. */
export function BriteBox({ briteMaintenanceVariant, ...headings }: Props) {
  // Asked even without a variant, since a hook may not be called on a condition. The notice needs
  // both, and the amounts stay on the screen during maintenance.
  const isMaintenance = useIsMaintenance();
  return (
    <View testID="BriteBox" style={styles.box}>
      <StepProgressIndicator steps={getBriteSteps()} />
      <HeadingLines {...headings} />
      {briteMaintenanceVariant && isMaintenance && <BriteMaintenanceInfo variant={briteMaintenanceVariant} />}
      <BriteAmountSelector variant="logged_out" style={styles.selector} />
      <BriteDisclaimer />
      <PaymentProviders />
    </View>
  );
}

/**
 * A function and not a constant, so that the labels are translated when the box renders and not
 * when the module loads. Only the first step is selected, as this box is the first step.
 */
const getBriteSteps = () =>
  (['brite.stepOneLabel', 'brite.stepTwoLabel', 'brite.stepThreeLabel'] as const).map((key, index) => ({
    body: { name: translate(key), selected: index === 0 },
  }));

/**
 * A line with a missing or empty text is left out by itself. The branches end in null because "&&"
 * would put an empty string straight into the View, where React Native allows no text.
 */
function HeadingLines({ byline, headline, subline }: Headings) {
  // An empty header would still be a child of the box and add another gap between the steps and
  // what follows.
  if (!byline && !headline && !subline) return null;
  return (
    <View accessibilityRole="header">
      {byline ? (
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.heading, styles.byline]}>
          {byline}
        </Text>
      ) : null}
      {headline ? (
        <Text numberOfLines={2} adjustsFontSizeToFit style={[styles.heading, styles.headline]}>
          {headline}
        </Text>
      ) : null}
      {subline ? (
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.heading, styles.subline]}>
          {subline}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: scale(10),
    overflow: 'hidden',
    padding: scale(14),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: OVERLAY,
  },
  selector: { padding: scale(10), borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: AppColors.white },
  heading: { textAlign: 'center', color: AppColors.textSecondary },
  byline: { fontSize: scale(22), fontWeight: '800' },
  headline: { fontSize: scale(28), fontWeight: '800' },
  subline: { fontSize: scale(14) },
});
