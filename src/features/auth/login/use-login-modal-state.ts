import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { LEGISLATIONS } from '#/constants/legislations';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectAuth } from '#/core/auth/selectors';
import { setAuthError } from '#/core/auth/slice';
import { AppError } from '#/core/errors/app-error';
import { useForm } from '#/core/forms/use-form';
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

  const [rememberedEmail] = useState(readRememberedEmail);
  const form = useForm({
    ...loginFormFields,
    email: { ...loginFormFields.email, default: rememberedEmail },
  });
  const [fitToPlayStatus, setFitToPlayStatus] = useState(false);
  const [fitToPlayError, setFitToPlayError] = useState<string>();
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

  const loginHandler = () => {
    Keyboard.dismiss();
    if (isConfirmFitToPlayRequired && !fitToPlayStatus) return setFitToPlayError(NOT_FIT_TO_PLAY);
    return form.submit(({ email, password }) =>
      userInstance().login({ creds: { email: String(email), password: String(password) } }),
    );
  };

  return {
    form,
    field(name: LoginField) {
      const { onChangeText, ...field } = form.field(name);
      return {
        ...field,
        onChangeText(text: string) {
          if (auth.error) dispatch(setAuthError(null));
          onChangeText(text);
        },
      };
    },
    loginHandler,
    isConfirmFitToPlayRequired,
    isTncRequired: Boolean(useFeatureFlags()?.show_login_tnc),
    handleFitToPlayChange() {
      setFitToPlayError(fitToPlayStatus ? NOT_FIT_TO_PLAY : undefined);
      setFitToPlayStatus(!fitToPlayStatus);
    },
    fitToPlayStatus,
    fitToPlayError,
    isLoading: auth.isLoading,
    hasErrors: Object.values({ ...form.errors, fitToPlayError }).some(Boolean),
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
