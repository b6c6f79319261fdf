import { StyleSheet } from 'react-native';
import { useCountdownTimer } from '#/core/hooks/use-countdown-timer';
import { translate } from '#/core/translation/i18n';
import { getDurationsWithTranslation } from '#/core/utils/durations';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** How long a code can still be used. */
export function CodeValidityMessage({ expiresAt }: { expiresAt: number }) {
  const { duration, isExpired } = useCountdownTimer({ end: expiresAt, step: 1000 });
  return (
    <Text style={styles.text}>
      {isExpired
        ? translate('errors.profileVerificationSessionExpired')
        : `${translate('profileVerification.codeIsValidFor')} ${getDurationsWithTranslation(duration)}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: scale(13), lineHeight: scale(19), textAlign: 'center', color: AppColors.textPrimary },
});
