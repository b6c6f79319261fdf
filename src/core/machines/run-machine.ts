import { signal } from '@preact/signals-core';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { follow, type Machine } from './machine';

/**
 * Runs a flow outside of any screen, because some of it goes on when the screen has gone. What an event brings along is
 * kept beside the state; screens draw both.
 */
export function runMachine<
  State extends string,
  Event extends string,
  Task extends string,
  Facts extends object,
>(
  machine: Machine<State, Event, Task>,
  firstFacts: Facts,
  /** A task may add to the facts at once; what it learns later it sends as an event. */
  tasks: Readonly<Record<Task, (facts: Facts, learn: (news: Partial<Facts>) => void) => void>>,
) {
  const now = signal<{ state: State; facts: Facts }>({ state: machine.start, facts: firstFacts });
  const due: (() => void)[] = [];
  let isAtWork = false;

  const learn = (news: Partial<Facts>) => {
    const { state, facts } = now.peek();
    now.value = { state, facts: { ...facts, ...news } };
  };

  /** One event after the other, also where a task brings the next. */
  function send(event: Event, news?: Partial<Facts>): void {
    due.push(() => {
      const { state, facts } = now.peek();
      if (machine.states[state].on[event] === 'never') {
        getLogger().error(new AppError(`${machine.title}: "${event}" in "${state}"`, 'MachineError'));
        return;
      }
      const next = follow(machine, state, event);
      now.value = { state: next.state, facts: { ...facts, ...news } };
      for (const task of next.tasks) tasks[task](now.peek().facts, learn);
    });
    if (isAtWork) return;
    isAtWork = true;
    try {
      for (let work = due.shift(); work; work = due.shift()) work();
    } finally {
      isAtWork = false;
    }
  }
  return { now, send };
}
