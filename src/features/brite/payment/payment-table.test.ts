import { walk } from '#/core/machines/walk';
import { PAYMENT, type PaymentEvent, WITHDRAWAL } from './payment-table';

type PaymentTask = keyof typeof PAYMENT.tasks;

const among = <Name extends string>(...names: Name[]) => new Set<string>(names);

const MOVES = among<PaymentEvent>('agreed', 'paid', 'coming');
/** Somebody who knows says that no money moves. */
const MOVES_NOT = among<PaymentEvent>('cancelled', 'failed', 'unpaid', 'refused');
const MENTIONS = among<PaymentTask>('showOutcome', 'offerReceipt', 'tellOutcome', 'tellOfMoney');
const SPEAKS = among<PaymentTask>(
  'showOutcome',
  'offerReceipt',
  'tellOutcome',
  'tellOfMoney',
  'tellError',
  'tellReason',
);
/** What the app may do for somebody who has left, and for one who has paid besides. */
const LEAVES_ALONE = among<PaymentTask>(
  'askAboutMoney',
  'askOutcome',
  'giveUpLogin',
  'tellOfMoney',
  'tellFailure',
  'offerReceipt',
  'letGo',
);
const BRINGS_IN = among<PaymentTask>('letInLater', 'tellOutcome');
const REFUSALS = among<PaymentEvent>('notOpened', 'refused', 'shutOut');

test('whatever happens at the bank, and in whatever order, the player is told the truth, once', () => {
  const start = { hasMoved: false, isMentioned: false, hasLeft: false, isRefused: false, hasPaid: false };
  const reached = walk(PAYMENT, start, ({ seen, from, event, to, tasks }) => {
    // Answers to questions that nobody waits for any more.
    if (from === 'over') {
      expect(tasks.filter((task) => task !== 'letGo')).toEqual([]);
      return seen;
    }
    const does = (names: Set<string>) => tasks.filter((task) => names.has(task));
    const hasMoved = MOVES.has(event) || (seen.hasMoved && !MOVES_NOT.has(event));
    const hasPaid = event === 'paid' || event === 'coming' || (seen.hasPaid && to !== 'openingAgain');
    const hasLeft = seen.hasLeft || event === 'left' || tasks.some((task) => task === 'close');
    const isMentioned =
      (seen.isMentioned && !MOVES_NOT.has(event)) || to === 'payerOutside' || does(MENTIONS).length > 0;

    // Money that has moved is mentioned, and never asked for again.
    if (to === 'over') expect(!hasMoved || isMentioned).toBe(true);
    if (hasMoved) expect(tasks).not.toContain('openPayment');
    // One press is one payment.
    if (event === 'pressed') expect([to, tasks]).toEqual([from, []]);
    if (tasks.some((task) => task === 'openPayment'))
      expect([from, event]).toEqual(['refused', 'pressedAgain']);
    // A refusal is the last word, and nobody hears two things at once of which one is vague.
    if (seen.isRefused && event !== 'pressedAgain') expect(does(SPEAKS)).toEqual([]);
    if (REFUSALS.has(event)) expect(tasks).not.toContain('tellError');
    // Whoever has paid gets in, also after leaving.
    if (event === 'paid' || event === 'coming')
      expect(to === 'askingOn' || tasks.some((task) => task === 'letIn' || task === 'letInLater')).toBe(true);
    if (hasPaid) expect(tasks).not.toContain('giveUpLogin');
    // Who has left is not moved, unless they have paid to get in and do nothing else.
    if (seen.hasLeft) {
      const others = tasks.filter((task) => !LEAVES_ALONE.has(task) && !(hasPaid && BRINGS_IN.has(task)));
      expect(others).toEqual([]);
    }
    const isRefused = to === 'refused' && (REFUSALS.has(event) || seen.isRefused);
    return { hasMoved, isMentioned, hasLeft, isRefused, hasPaid };
  });
  expect([...reached].sort()).toEqual(Object.keys(PAYMENT.states).sort());
});

test('every way of leaving is there, in every state that can be left', () => {
  for (const [state, { on }] of Object.entries(PAYMENT.states)) {
    if (state === 'opening') continue;
    expect([state, on.back[0]]).toEqual([state, state]);
    expect(['letGo', 'askToLeave']).toContain(on.back[1]);
  }
});

test('a withdrawal is spoken of once, wherever the player is by then', () => {
  const reached = walk(WITHDRAWAL, { isAway: false, words: 0 }, ({ seen, from, event, to, tasks }) => {
    if (from === 'over') expect(tasks).toEqual([]);
    const isAway = event === 'left' || (seen.isAway && event !== 'returned');
    if (isAway) expect(tasks).not.toContain('showReceipt');
    if (event === 'pressed') expect([to, tasks]).toEqual([from, []]);
    // Nothing is said before the answer, and a refusal is not being reviewed.
    if (event === 'sessionEnded' && seen.words === 0) expect(tasks).toEqual([]);
    if (event === 'refused') expect(tasks).not.toContain('tellOfMoney');
    const words = seen.words + tasks.length;
    if (to === 'over') expect(words).toBeGreaterThan(0);
    // A receipt that has gone at once, or with the session, has hardly been read.
    const isLost = event === 'missed' || event === 'sessionEnded';
    expect(words).toBeLessThanOrEqual(isLost || seen.words === 2 ? 2 : 1);
    return { isAway, words };
  });
  expect(reached.size).toBe(Object.keys(WITHDRAWAL.states).length);
});
