/*
 * Lets the player choose whether offers may come by e-mail, by text message, by both or by
 * neither. It keeps no state: the values and setters come from the marketing hook by way of the
 * screen, so a tick changes only that hook's state, and saving is left to the screen once the
 * contact details are in.
 */
import { StyleSheet, View } from 'react-native';
import type { useMissingInfoMarketing } from '#/api/player/use-missing-info-marketing';
import { translate } from '#/core/translation/i18n';
import { withFontScaleFactor } from '#/core/utils/font-scale';
import { formStyles } from '#/ui/forms/form-styles';
import { CheckBox } from '#/ui/inputs/CheckBox';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Whether offers may come by e-mail and by text message. */
export function MissingInfoMarketingSection({
  emailSubscribed,
  setEmailSubscribed,
  smsSubscribed,
  setSmsSubscribed,
}: ReturnType<typeof useMissingInfoMarketing>['states']) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {translate('brite.marketingHeading')}
      </Text>
      <Text style={formStyles.smallText}>{translate('brite.marketingDescription')}</Text>
      <View style={styles.row}>
        <View style={styles.option}>
          <CheckBox
            testID="BriteMissingInfoScreen-by-email"
            label={translate('labels.viaEmail')}
            checked={emailSubscribed}
            onChange={setEmailSubscribed}
          />
        </View>
        <View style={styles.option}>
          <CheckBox
            testID="BriteMissingInfoScreen-by-sms"
            label={translate('labels.viaSMS')}
            checked={smsSubscribed}
            onChange={setSmsSubscribed}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * With a basis of 120 each, the row needs 120 + 16 + 120 = 256 scaled units to hold both options;
 * in a narrower one the second wraps. Growing lets the options share the spare width.
 */
const styles = StyleSheet.create({
  section: { gap: scale(12) },
  heading: { fontSize: scale(16), fontWeight: '700', color: AppColors.textPrimary },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(16) },
  // In large text one stands below the other.
  option: { flexGrow: 1, flexBasis: withFontScaleFactor(scale(120), 1) },
});
