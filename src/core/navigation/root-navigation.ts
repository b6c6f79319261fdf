import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
} from '@react-navigation/native';
import { DeviceEventEmitter } from 'react-native';
import { selectInitialDeeplinkingUrl, selectInitialRedirect } from '#/core/app-slice/selectors';
import { setInitialDeeplinkingUrl, setInitialRedirect } from '#/core/app-slice/slice';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { getState, getStore } from '#/core/store/store';
import { sleep } from '#/core/utils/timing';
import { drawerController } from './drawer-controller';
import type { Navigate, NavigationTarget, Routes } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

/** Left after opening or closing a modal, before the next step. */
export const MODAL_ANIMATION_DURATION = 100;

export const ROOT_ROUTE = 'TabStack';

export type NavigateOptions = { merge?: boolean; pop?: boolean };

/** A form that is open already: a second one over it would have to be left twice. */
const OPEN_ONCE = 'RegistrationModal';

/**
 * The root is never stacked twice: a way to it goes back to it, closing what lies above. The library goes to an inner
 * screen only for params that it has not met, so that a constant target would lead there once.
 */
export function navigateAction(name: string, params?: object, options?: NavigateOptions): NavigationAction {
  const own = params && { ...params };
  return name === ROOT_ROUTE
    ? // Where something stood in place of the tabs, home lies beneath the first one that opens.
      StackActions.popTo(name, own && { initial: false, ...own }, options)
    : CommonActions.navigate(name, own, name === OPEN_ONCE ? { pop: true, ...options } : options);
}

/** Navigation for code outside screens. Before the container is ready, calls are dropped. */
export const RootNavigation = {
  navigate: ((name: string, params?: object, options?: NavigateOptions) =>
    dispatch(navigateAction(name, params, options))) as Navigate<NavigateOptions>,

  /** As `navigate`, for a place that was found out before. */
  open({ screen, params }: NavigationTarget): void {
    dispatch(navigateAction(screen, params));
  },

  replace({ screen, params }: NavigationTarget): void {
    dispatch(StackActions.replace(screen, params && { ...params }));
  },

  async goBack(): Promise<boolean> {
    if (!canGoBack()) return true;
    navigationRef.goBack();
    await sleep(0);
    return true;
  },

  /** To the first screen of the innermost stack, or out of it when that is the one shown. */
  async popCurrentStack(): Promise<boolean> {
    if (!isReady('popCurrentStack')) return false;
    await sleep(0);
    return attempt('popCurrentStack', closeInnermostStack);
  },

  /** To the root, out of a modal and the stack inside it. */
  async popToTop(): Promise<boolean> {
    if (!isReady('popToTop')) return false;
    const isDone = attempt('popToTop', () => {
      drawerController.close();
      closeInnermostStack();
      closeInnermostStack();
    });
    if (isDone) await sleep(MODAL_ANIMATION_DURATION);
    return isDone;
  },

  /** Follows what was stored for the time after a start, a login or a registration. */
  async initialRedirect(): Promise<boolean> {
    const stored = selectInitialRedirect(getState());
    if (!navigationRef.isReady()) {
      getLogger().error(new AppError('initialRedirect was called before navigationRef ready'));
      return false;
    }
    if (stored) {
      for (const target of [stored].flat()) navigateTo(target);
      getStore().dispatch(setInitialRedirect(null));
      await sleep(MODAL_ANIMATION_DURATION);
    }
    return true;
  },

  /** Hands on the link that came during the start, as if it came now. */
  async initialDeeplinkingRedirect(): Promise<boolean> {
    const url = selectInitialDeeplinkingUrl(getState());
    if (url) {
      // First, because its receiver may store it again.
      getStore().dispatch(setInitialDeeplinkingUrl(null));
      DeviceEventEmitter.emit('url', { url });
    }
    return true;
  },
};

/** A navigation to wait for, so that one modal is presented before the next step. */
export async function navigateTo(target: NavigationTarget): Promise<boolean> {
  await sleep(0);
  RootNavigation.open(target);
  await sleep(MODAL_ANIMATION_DURATION);
  return true;
}

/**
 * An answer may come when the player has long gone elsewhere. The returned test tells whether the screen of this moment is
 * still the one in front.
 */
export function rememberPlace(): () => boolean {
  const current = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const place = current();
  return () => current() === place;
}

/** For what a change of screen would take away again, such as a notice. */
export async function afterNavigation(navigate: () => unknown): Promise<void> {
  await navigate();
  await sleep(MODAL_ANIMATION_DURATION);
}

const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

function dispatch(action: NavigationAction): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

function closeInnermostStack(): void {
  if (canGoBack()) navigationRef.dispatch(StackActions.popToTop());
}

function isReady(caller: string): boolean {
  if (navigationRef.isReady()) return true;
  getLogger().warn(`${caller} was called before navigationRef ready`);
  return false;
}

function attempt(name: string, step: () => void): boolean {
  try {
    step();
    return true;
  } catch (failure) {
    getLogger().error(new AppError(`Failed to ${name}`, 'NavigationError', failure));
    return false;
  }
}
