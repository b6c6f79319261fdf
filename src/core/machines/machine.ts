/**
 * A flow as a table: for each state, what follows from each event. Where a step fails is then a cell that somebody has
 * decided on, and no table compiles while one is missing.
 */
export interface Machine<State extends string, Event extends string, Task extends string> {
  title: string;
  start: State;
  /** What has happened, in a few words for whoever reads the table. */
  events: Readonly<Record<Event, string>>;
  tasks: Readonly<Record<Task, string>>;
  /** What may happen at any time and is no event, because it changes nothing; each with its reason. */
  regardless?: Readonly<Record<string, string>>;
  states: Readonly<Record<State, Row<State, Event, Task>>>;
}

interface Row<State, Event extends string, Task> {
  /** What the player sees, or what is waited for. */
  about: string;
  on: Readonly<Record<Event, Cell<State, Task>>>;
}

/**
 * The next state and what is to be done then, in this order; "stays" for what may come and changes nothing, "never" for
 * what cannot come in this state.
 */
export type Cell<State, Task> = readonly [next: State, ...tasks: Task[]] | 'stays' | 'never';

const all =
  <Value>(value: Value) =>
  <Event extends string>(...events: readonly Event[]) =>
    Object.fromEntries(events.map((event) => [event, value])) as Record<Event, Value>;

/** For several events of a row. */
export const stays = all('stays' as const);
export const never = all('never' as const);

/** What follows from an event. Nothing else decides where a flow goes. */
export function follow<State extends string, Event extends string, Task extends string>(
  { states }: Pick<Machine<State, Event, Task>, 'states'>,
  state: State,
  event: Event,
): { state: State; tasks: readonly Task[] } {
  const cell = states[state].on[event];
  if (cell === 'stays' || cell === 'never') return { state, tasks: [] };
  const [next, ...tasks] = cell as readonly [State, ...Task[]];
  return { state: next, tasks };
}
