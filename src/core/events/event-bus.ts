import { type Listener, ListenerRegistry } from './listener-registry';

/** Light notices between parts of the app that do not know each other. */
export const EventBusEvents = {
  fcmTokenDetermined: 'fcmTokenDetermined',
  IsLobbyVisible: 'lobby_visible',
  InitialRedirectionsCompleted: 'initial_redirections_completed',
  depositSuccess: 'deposit_success',
  successfulLogin: 'successfulLogin',
  /** A prefix: each game has an event of its own, see `jackpotUpdateEvent`. */
  jackpotUpdate: 'jackpotUpdate',
  apiCall: 'apiCall',
  balanceUpdate: 'balanceUpdate',
} as const;

export const NEW_LISTENER_ADDED = 'newListenerAdded';

export const jackpotUpdateEvent = (gameId: string | number) =>
  `${EventBusEvents.jackpotUpdate}_${gameId}` as const;

export interface JackpotUpdate {
  /** One amount for each jackpot level, as decimal texts. */
  jackpotAmount?: string[];
}

export interface EventBusArguments {
  fcmTokenDetermined: [token: string];
  lobby_visible: [isVisible: boolean];
  initial_redirections_completed: [];
  deposit_success: [];
  successfulLogin: [];
  apiCall: [];
  balanceUpdate: [];
  newListenerAdded: [eventName: keyof EventBusArguments];
  [jackpotUpdate: `jackpotUpdate_${string}`]: [jackpot: JackpotUpdate];
}

export type EventBusEvent = keyof EventBusArguments;

const registry = new ListenerRegistry<EventBusArguments>();

export const eventBus = {
  /** Returns the remover. Whoever keeps the last value of an event learns of the newcomer and can repeat it. */
  on<Name extends EventBusEvent>(name: Name, listener: Listener<EventBusArguments[Name]>): () => void {
    const remove = registry.add(name, listener);
    registry.call(NEW_LISTENER_ADDED, [name]);
    return remove;
  },

  once<Name extends EventBusEvent>(name: Name, listener: Listener<EventBusArguments[Name]>): () => void {
    return registry.add(name, listener, true);
  },

  off<Name extends EventBusEvent>(name: Name, listener: Listener<EventBusArguments[Name]>): void {
    registry.remove(name, listener);
  },

  emit<Name extends EventBusEvent>(name: Name, ...args: EventBusArguments[Name]): void {
    registry.call(name, args);
  },

  listenersCount: (name: EventBusEvent): number => registry.count(name),
};
