import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useEnableMultiFactorAuthMutation } from '#/api/platform-layer/sessions';
import { MULTI_FACTOR_AUTH_TYPES } from '#/constants/app';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { translate, translateServed } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { copyText } from '#/platform/clipboard';
import { usePausedRecording } from '#/tracking/clarity/use-paused-recording';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { ControlledTooltip } from '#/ui/inputs/ControlledTooltip';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { VerifyCodeForm } from '../second-factor/VerifyCodeForm';

const APP_MFA_STEPS = [
  'multiFactorAuth.appAuthPageStepOne',
  'multiFactorAuth.appAuthPageStepTwo',
  'multiFactorAuth.appAuthPageStepThree',
] as const;

const TOOLTIP_TIMEOUT_DURATION = 2000;

/** Gives an authenticator app the secret by which it makes the codes; the secret goes with the screen. */
export function VerifyAppCodeScreen() {
  const [enable, { data, isUninitialized, isLoading }] = useEnableMultiFactorAuthMutation();
  const isPrivate = usePausedRecording();
  useEffect(() => {
    enable({ type: MULTI_FACTOR_AUTH_TYPES.APP }).then(({ error }) => {
      if (error) getLogger().error(new AppError('Could not resend the code', 'EnableMultiFactorAuth', error));
    });
  }, [enable]);

  if (isUninitialized || isLoading || !isPrivate) return <Loader />;
  const { secret, qr } = data?.data ?? {};
  return (
    <FormScreen testID="VerifyAppCodeScreen-root" intro={translate('multiFactorAuth.appAuthPageHeading')}>
      <View>
        {APP_MFA_STEPS.map((step, index) => (
          <Text key={step} style={formStyles.smallText}>
            {index + 1}. {translate(step)}
          </Text>
        ))}
      </View>
      {secret ? <Secret secret={secret} /> : null}
      {qr ? <Image source={{ uri: qr }} style={styles.qr} /> : null}
      <VerifyCodeForm type={MULTI_FACTOR_AUTH_TYPES.APP} buttonTitle={translate('labels.connect')} />
    </FormScreen>
  );
}

const Secret = ({ secret }: { secret: string }) => (
  <View style={styles.secretRow}>
    <Text selectable style={styles.secret}>
      {secret}
    </Text>
    <ControlledTooltip
      accessibilityLabel={translateServed('labels.copy', 'Copy')}
      timeout={TOOLTIP_TIMEOUT_DURATION}
      width={scale(120)}
      height={scale(45)}
      popover={<Text style={styles.copied}>{translate('labels.secretKeyCopied')}</Text>}
      onPress={() => copyText(secret)}
    >
      <BrandIcon name="Copy" size={scale(20)} color={AppColors.textPrimary} />
    </ControlledTooltip>
  </View>
);

const styles = StyleSheet.create({
  secretRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    padding: scale(14),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
  secret: {
    flex: 1,
    minWidth: 0,
    fontSize: scale(15),
    fontWeight: '600',
    letterSpacing: 1,
    color: AppColors.textPrimary,
  },
  copied: { fontSize: scale(13), color: AppColors.textSecondary },
  qr: { alignSelf: 'center', width: scale(150), height: scale(150) },
});
