/*
 * Announces the app-wide moments. For each one, emit first starts the app's built-in handler and
 * then calls the listeners registered through on or once, passing both the same arguments. The
 * handlers' parameters define the argument types, so a changed handler signature shows up at its
 * emit calls.
 */
import { onAfterAppReady } from './handlers/app-ready';
import { onAfterCashierTransactionCompleted } from './handlers/cashier-transaction';
import { onAfterDeposit } from './handlers/deposit';
import { onAfterLogin } from './handlers/login';
import { onAfterLogout } from './handlers/logout';
import { onAfterRegistration } from './handlers/registration';
import { type Listener, ListenerRegistry, runGuarded } from './listener-registry';

/** The moments of the app's life that concern the whole app. */
export const AppEventsList = {
  afterLogin: 'onAfterLogin',
  afterLogout: 'onAfterLogout',
  afterRegistration: 'onAfterRegistration',
  afterAppReady: 'onAfterAppReady',
  afterDeposit: 'onAfterDeposit',
  afterCashierTransactionCompleted: 'onAfterCashierTransactionCompleted',
} as const;

/**
 * Looked up by event name, so the keys must match the values of AppEventsList.
 */
const genericEventHandlers = {
  onAfterLogin,
  onAfterLogout,
  onAfterRegistration,
  onAfterAppReady,
  onAfterDeposit,
  onAfterCashierTransactionCompleted,
};

type AppEvents = {
  [Name in keyof typeof genericEventHandlers]: Parameters<(typeof genericEventHandlers)[Name]>;
};

const registry = new ListenerRegistry<AppEvents>();

export const eventManager = {
  /** The app's own reaction comes first; its part after a wait may end after the listeners have run. */
  emit<Name extends keyof AppEvents>(name: Name, ...args: AppEvents[Name]): void {
    // The lookup yields a union of handlers that TypeScript cannot tie to the arguments of Name,
    // hence the cast.
    const handler = genericEventHandlers[name] as Listener<AppEvents[Name]>;
    // The handler's promise is not awaited: listeners run once it reaches its first wait.
    runGuarded(name, () => handler(...args));
    registry.call(name, args);
  },

  /** Returns the remover. */
  on<Name extends keyof AppEvents>(name: Name, listener: Listener<AppEvents[Name]>): () => void {
    return registry.add(name, listener);
  },

  // Unlike on, this hands back no remover.
  once<Name extends keyof AppEvents>(name: Name, listener: Listener<AppEvents[Name]>): void {
    registry.add(name, listener, true);
  },
};
