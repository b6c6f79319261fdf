import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { LEGISLATIONS } from '#/constants/legislations';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectAuth } from '#/core/auth/selectors';
import { setAuthError } from '#/core/auth/slice';
import { AppError } from '#/core/errors/app-error';
import { validateFormAsync } from '#/core/forms/form-state';
import type { ErrorMap } from '#/core/forms/validate';
import { usePress } from '#/core/hooks/use-press';
import { selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { useGoBackAndNavigate, useNavigation } from '#/core/navigation/use-navigation';
import { selectStaticLoginModalBackground } from '#/core/remote-config/selectors';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { userInstance } from '../user';
import { type LoginField, loginFormFields } from './login-form-fields';

export type LoginModalState = ReturnType<typeof useLoginModalState>;

const NOT_FIT_TO_PLAY = 'errors.confirmFitToPlay';

/** What the login screen and the login sheet have in common. */
export function useLoginModalState() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const goBackAndNavigate = useGoBackAndNavigate();
  const auth = useAppSelector(selectAuth);
  const passwordTextFieldRef = useRef<TextInput>(null);

  const [formData, setFormData] = useState(() => ({ email: readRememberedEmail(), password: '' }));
  const [errors, setErrors] = useState<ErrorMap<LoginField | 'fitToPlay'>>({});
  const [fitToPlayStatus, setFitToPlayStatus] = useState(false);
  const isConfirmFitToPlayRequired = useAppSelector(selectLegislation) === LEGISLATIONS.ONTARIO;

  useEffect(() => {
    dispatch(setAuthError(null));
  }, [dispatch]);

  // What a session without a token has left behind would keep the player from logging in.
  const isLeftover = Boolean(auth.userInfo) && !auth.accessToken;
  useEffect(() => {
    if (!isLeftover) return;
    navigation.goBack();
    userInstance().logout();
  }, [isLeftover]);

  // Whoever leaves can start anew, however long the answer takes.
  useEffect(() => navigation.addListener('beforeRemove', () => userInstance().giveUpLogin()), []);

  const setError = (field: keyof typeof errors, error: string | undefined) =>
    setErrors((others) => ({ ...others, [field]: error }));

  // The keyboard's key can be pressed again while the answer is on its way.
  const [loginHandler] = usePress(async () => {
    Keyboard.dismiss();
    if (isConfirmFitToPlayRequired && !fitToPlayStatus) return setError('fitToPlay', NOT_FIT_TO_PLAY);
    const found = await validateFormAsync(loginFormFields, formData);
    setErrors((others) => ({ ...others, ...found }));
    if (!Object.values(found).some(Boolean)) await userInstance().login({ creds: formData });
  });

  return {
    errors,
    formData,
    onFieldValueChange(field: LoginField, value: string) {
      if (auth.error) dispatch(setAuthError(null));
      setFormData((others) => ({ ...others, [field]: value }));
      setError(field, undefined);
    },
    passwordTextFieldRef,
    async validateField(field: LoginField) {
      const found = await validateFormAsync(loginFormFields, { [field]: formData[field] });
      setErrors((others) => ({ ...others, ...found }));
    },
    loginHandler,
    isConfirmFitToPlayRequired,
    isTncRequired: Boolean(useFeatureFlags()?.show_login_tnc),
    handleFitToPlayChange() {
      setError('fitToPlay', fitToPlayStatus ? NOT_FIT_TO_PLAY : undefined);
      setFitToPlayStatus(!fitToPlayStatus);
    },
    fitToPlayStatus,
    isLoading: auth.isLoading,
    hasErrors: Object.values(errors).some(Boolean),
    onForgottenPasswordButtonPress: () =>
      goBackAndNavigate({ screen: 'ForgottenPasswordModal', params: { screen: 'ForgotPasswordStep1' } }),
    onSignupButtonPress: () => goBackAndNavigate({ screen: 'RegistrationModal' }),
    onTncPress: () => navigation.navigate('TncModal'),
    modalBackground: useAppSelector(selectStaticLoginModalBackground)?.src ?? '',
  };
}

function readRememberedEmail(): string {
  try {
    return MMKVEncryptedStorage.getString('email') ?? '';
  } catch (failure) {
    getLogger().error(new AppError('Failed to prefill login form from storage', 'LoginModal', failure));
    return '';
  }
}
