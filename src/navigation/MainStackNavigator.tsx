import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { Keyboard } from 'react-native';
import type { AppStatus } from '#/core/app-slice/types';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { drawerController } from '#/core/navigation/drawer-controller';
import { navigationRef, ROOT_ROUTE } from '#/core/navigation/root-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { onBackButton } from '#/platform/back-button';
import { getDefaultNavigationProps, getTitleOptions } from '#/ui/navigation/header-options';
import { withBaseLayout, withRenderDelayLayout } from '#/ui/navigation/layouts';
import { AfterDuties } from './AfterDuties';
import { keepDuties } from './duty-guard';
import { MODAL_ROUTES, type ModalRoute } from './modal-routes';
import { getRootScreen } from './root-screen';

const Stack = createNativeStackNavigator();
const modals = Object.entries<ModalRoute<never>>(MODAL_ROUTES);

const portrait = { orientation: 'portrait' } as const;
const rootOptions = { ...portrait, headerShown: false, animation: 'default' } as const;
const getModalOptions = (screen: Parameters<typeof getDefaultNavigationProps>[0]) =>
  ({
    ...getDefaultNavigationProps(screen),
    ...portrait,
    presentation: 'modal',
    animation: 'default',
  }) satisfies NativeStackNavigationOptions;

const listeners = {
  state() {
    Keyboard.dismiss();
    Toast.hide();
    drawerController.close();
  },
};

/** What the app's status shows, and every modal above it. */
export function MainStackNavigator({ appStatus }: { appStatus: AppStatus }) {
  const loginState = useAppSelector(selectIsLoggedIn) ? 'in' : 'out';
  const routes = modals.filter(([, { gate }]) => !gate || gate === loginState);

  useEffect(() => onBackButton(closeOverlay), []);

  return (
    <Stack.Navigator screenOptions={portrait} screenListeners={listeners} UNSTABLE_router={keepDuties}>
      <Stack.Screen name={ROOT_ROUTE} component={getRootScreen(appStatus)} options={rootOptions} />
      {/* A new key closes every open modal: none outlives the ready state in which it was opened. */}
      <Stack.Group
        navigationKey={appStatus === 'READY' ? 'READY' : 'LOADING'}
        screenOptions={getModalOptions}
      >
        {routes.map(([name, modal]) => (
          <Stack.Screen
            key={name}
            name={name}
            layout={getLayout(modal)}
            component={modal.screen as ComponentType}
            options={({ route }) => getOptions(modal, route)}
          />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}

const withPaymentLayout = (screen: Parameters<typeof withBaseLayout>[0]) => (
  <AfterDuties>{withBaseLayout(screen)}</AfterDuties>
);
const withDelayedPaymentLayout = (screen: Parameters<typeof withBaseLayout>[0]) => (
  <AfterDuties>{withRenderDelayLayout(screen)}</AfterDuties>
);

function getLayout({ isDelayed, isPayment }: ModalRoute<never>) {
  if (isPayment) return isDelayed ? withDelayedPaymentLayout : withPaymentLayout;
  return isDelayed ? withRenderDelayLayout : withBaseLayout;
}

/** On the phone the back button leaves every screen by itself; in the browser it leaves what lies over one. */
function closeOverlay(): boolean {
  const { name } = navigationRef.getRootState()?.routes.at(-1) ?? {};
  const [, modal] = modals.find(([modalName]) => modalName === name) ?? [];
  if (modal?.options?.presentation !== 'transparentModal') return false;
  navigationRef.goBack();
  return true;
}

function getOptions(
  { title, options }: ModalRoute<never>,
  { params }: { params?: { title?: string } },
): NativeStackNavigationOptions {
  return { ...getTitleOptions(title ? translate(title) : (params?.title ?? '')), ...options };
}
