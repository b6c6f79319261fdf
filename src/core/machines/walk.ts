import { follow, type Machine } from './machine';

interface Walked<State, Event, Task, Seen> {
  /** What the walk has noted up to here. */
  seen: Seen;
  from: State;
  event: Event;
  to: State;
  tasks: readonly Task[];
}

/**
 * Takes every step that a flow can take, from everything that can have been before it; for tests only. `note` judges
 * each step and keeps what later steps are judged by, which must be little: the walk ends when nothing new comes up.
 * Returns the states that can be reached.
 */
export function walk<State extends string, Event extends string, Task extends string, Seen extends object>(
  machine: Machine<State, Event, Task>,
  start: Seen,
  note: (step: Walked<State, Event, Task, Seen>) => Seen,
): Set<State> {
  const events = Object.keys(machine.events) as Event[];
  const open: { state: State; seen: Seen; path: string }[] = [
    { state: machine.start, seen: start, path: '' },
  ];
  const known = new Set<string>();
  const reached = new Set<State>();
  for (let place = open.shift(); place; place = open.shift()) {
    const { state, seen, path } = place;
    const key = JSON.stringify([state, seen]);
    if (known.has(key)) continue;
    known.add(key);
    reached.add(state);
    for (const event of events) {
      if (machine.states[state].on[event] === 'never') continue;
      const next = follow(machine, state, event);
      const way = `${path} → ${event}`;
      try {
        const noted = note({ seen, from: state, event, to: next.state, tasks: next.tasks });
        open.push({ state: next.state, seen: noted, path: way });
      } catch (failure) {
        throw new Error(`${machine.start}${way}: ${failure instanceof Error ? failure.message : failure}`);
      }
    }
  }
  return reached;
}
