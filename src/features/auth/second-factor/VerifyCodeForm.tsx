import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { useCompleteMultiFactorAuthMutation } from '#/api/platform-layer/sessions';
import type { MultiFactorAuthType } from '#/constants/app';
import { AppError } from '#/core/errors/app-error';
import { string } from '#/core/forms/schema';
import { useForm } from '#/core/forms/use-form';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import type { ApiErrorResult } from '#/core/requests/caches';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';
import { formStyles } from '#/ui/forms/form-styles';
import { FormInput } from '#/ui/inputs/FormInput';
import { scale } from '#/ui/theme/sizes';
import { userInstance } from '../user';
import { isSecondFactorOn } from './is-second-factor-on';

const CODE_LENGTH = 6;
const WRONG_LENGTH = 'errors.verificationCodeLength';

const FIELDS = {
  appVerificationCode: {
    default: '',
    filterValue: (text: string) => text.replace(/\D/g, ''),
    validationSchema: string()
      .required('errors.required')
      .matches(/^[0-9]+$/, 'errors.numberRequired')
      .min(CODE_LENGTH, WRONG_LENGTH)
      .max(CODE_LENGTH, WRONG_LENGTH),
  },
};

interface Props {
  buttonTitle: string;
  isCancelHidden?: boolean;
  /** The code finishes a login; without it, it finishes the set-up of a second factor. */
  isOnLoginAuthCode?: boolean;
  /** What is being set up. */
  type?: MultiFactorAuthType;
  /** Of the login that waits for the code. */
  accessToken?: string;
}

export function VerifyCodeForm({
  buttonTitle,
  isCancelHidden = false,
  isOnLoginAuthCode = false,
  accessToken,
  type,
}: Props) {
  const navigation = useNavigation();
  const [completeMultiFactorAuth] = useCompleteMultiFactorAuthMutation();
  const { values, field, setError, isComplete, isSubmitting, submit } = useForm(FIELDS);
  const code = String(values.appVerificationCode);
  /** A code whose answer got lost may have been right. Every further one is refused then, and whoever believes that throws the key away. */
  const [isInDoubt, setIsInDoubt] = useState(false);

  useEffect(
    () => navigation.addListener('beforeRemove', () => isOnLoginAuthCode && userInstance().giveUpLogin()),
    [isOnLoginAuthCode],
  );

  /** After a link no settings lie beneath: they then take the place of the whole set-up. */
  const leave = () => {
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.popTo('MFAMainModal'));
    navigation.dispatch(StackActions.popTo('SettingsMenuModal'));
  };

  const finishLogin = async (token: string) => {
    const refusal = await userInstance().loginByMFA(code, token);
    if (refusal) setError('appVerificationCode', refusal);
  };

  const finishSetUp = async () => {
    const { error } = await completeMultiFactorAuth({ token: code });
    const isLost = error !== undefined && isOutcomeUnknown(error as ApiErrorResult);
    let isOn: boolean | undefined = !error;
    if (type && (isLost || (error && isInDoubt))) isOn = await isSecondFactorOn(type);
    const isOpen = isOn === undefined || (isLost && !isOn);
    setIsInDoubt(isOpen);

    if (isOn) {
      await afterNavigation(leave);
      Toast.success({ title: translate('snackbar.success') });
    } else if (isOpen) {
      Toast.error({
        title: translate('errors.networkError'),
        message: translate('errors.errorOccurredTryAgain'),
      });
    } else setError('appVerificationCode', 'errors.otpMfaInvalid');
  };

  const send = async () => {
    await dismissKeyboard();
    const finish = isOnLoginAuthCode && accessToken ? () => finishLogin(accessToken) : finishSetUp;
    try {
      await finish();
    } catch (failure) {
      getLogger().error(new AppError('Failed to handleMfaRequest', 'MfaError', failure));
    }
  };

  return (
    <View style={styles.form}>
      <FormInput
        {...field('appVerificationCode')}
        testID="VerifyCodeForm-code-input"
        placeholder={translate('labels.verificationCode')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        maxLength={CODE_LENGTH}
        style={code ? styles.code : styles.noCode}
        containerStyle={formStyles.field}
      />
      <Button
        testID="VerifyCodeForm-submit-btn"
        title={buttonTitle}
        bold
        color="accent"
        size="lg"
        loading={isSubmitting}
        disabled={!isComplete || !code}
        onPress={() => submit(send)}
      />
      {!isCancelHidden && <Button type="clear" title={translate('labels.cancel')} onPress={leave} />}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: scale(8) },
  noCode: { textAlign: 'center' },
  code: { fontSize: scale(20), letterSpacing: scale(4), textAlign: 'center' },
});
