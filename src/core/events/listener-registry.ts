import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';

/** What each event hands to its listeners. */
export type EventArguments<Events> = { [Name in keyof Events]: unknown[] };
export type Listener<Args extends unknown[]> = (...args: Args) => unknown;

/** The ordered listeners of a set of events; `eventBus` and `eventManager` both stand on it. */
export class ListenerRegistry<Events extends EventArguments<Events>> {
  private readonly listeners = new Map<keyof Events, Map<Listener<never>, { once: boolean }>>();

  /** Adds the listener (the same one counts once) and returns its remover. */
  add<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>, once = false): () => void {
    const ofEvent = this.listeners.get(name) ?? new Map<Listener<never>, { once: boolean }>();
    this.listeners.set(name, ofEvent.set(listener, { once }));
    return () => this.remove(name, listener);
  }

  remove<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>): void {
    this.listeners.get(name)?.delete(listener);
  }

  count(name: keyof Events): number {
    return this.listeners.get(name)?.size ?? 0;
  }

  /** Calls those registered now; what a listener adds or removes on the way counts from the next call on. */
  call<Name extends keyof Events>(name: Name, args: Events[Name]): void {
    for (const [listener, { once }] of [...(this.listeners.get(name) ?? [])]) {
      if (once) this.listeners.get(name)?.delete(listener);
      runGuarded(name, () => (listener as Listener<Events[Name]>)(...args));
    }
  }
}

/** One failing reaction must neither stop the others nor reach whoever raised the event. */
export function runGuarded(event: PropertyKey, reaction: () => unknown): void {
  const report = (cause: unknown) =>
    getLogger().error(new AppError(`Reaction to ${String(event)} failed`, 'EventError', cause));
  try {
    const result = reaction();
    if (result instanceof Promise) result.catch(report);
  } catch (error) {
    report(error);
  }
}
