import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppRegistrationFormType } from '#/constants/auth';
import { setRegistrationType } from '#/core/app-slice/slice';
import { useAppDispatch } from '#/core/store/hooks';
import { Loader } from '#/ui/loader/Loader';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { useRegistrationConfigType } from './use-registration-config-type';
import { useRegistrationTracking } from './use-registration-tracking';

const FLOWS: Readonly<Record<AppRegistrationFormType, (props: object) => ReactNode>> = {
  BRITE: lazyScreen(async () => (await import('#/features/brite/entry')).BritePreRegisterScreen),
  OSTRIX: lazyScreen(
    async () =>
      (await import('./steps/OstrixRegistrationStackNavigator')).OstrixRegistrationStackNavigatorWithContext,
  ),
  REGILY: lazyScreen(async () => (await import('./identity-page/IdentityPage')).IdentityPage),
  LEGACY: lazyScreen(
    async () => (await import('./legacy/SignupStackWithClosureHandler')).SignupStackWithClosureHandler,
  ),
};

/** The one door to every way of joining; the market decides which. */
export function RegistrationScreen() {
  const dispatch = useAppDispatch();
  const type = useKeptForm(useRegistrationConfigType());
  useRegistrationTracking({ skip: type === 'BRITE' });
  useEffect(() => {
    dispatch(setRegistrationType(type));
  }, [dispatch, type]);

  const Flow = type && FLOWS[type];
  return <View style={styles.screen}>{Flow ? <Flow /> : <Loader />}</View>;
}

/** A configuration that comes late must not take away what the player has typed. The bank's page asks for nothing. */
function useKeptForm(type: AppRegistrationFormType | undefined) {
  const [kept, setKept] = useState(type);
  if (kept && kept !== 'BRITE') return kept;
  if (type !== kept) setKept(type);
  return type;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
