import { walk } from '#/core/machines/walk';
import { ACCOUNT_OPENING } from './account-opening';

/** What the steps so far have made true. */
const AT_FIRST = {
  /** A registration of which nobody knows yet what came of it. */
  isOpen: false,
  /** The look-up was begun by a press and not by the lost answer itself. */
  isAskedAnew: false,
  hasAccount: false,
  isIn: false,
  hasLeft: false,
};

test('one account a press, a last word, a way in, and nobody who has left is moved', () => {
  const reached = walk(ACCOUNT_OPENING, AT_FIRST, ({ seen, from, event, to, tasks }) => {
    const does = (...some: string[]) => tasks.some((task) => some.includes(task));
    const hasAccount = seen.hasAccount || ['opened', 'found', 'claimed'].includes(event);
    const hasLeft = event === 'left' || (seen.hasLeft && event !== 'pressed');

    // What has been sent is not sent again before it is known what came of it, and only what was checked is sent.
    const isAskedAnew = does('lookUp') ? event === 'pressed' : seen.isAskedAnew;
    const isProven = from === 'proving' && ['foreign', 'codeAsked'].includes(event);
    const isSettled =
      hasAccount || isProven || event === 'refused' || (event === 'notFound' && seen.isAskedAnew);
    const isOpen = seen.isOpen && !isSettled;
    if (does('send')) expect({ isOpen, hasAccount, event }).toEqual({ ...AT_SENDING, event: 'complete' });

    // A new account is told of once, whoever is still there to hear it.
    expect(does('announce')).toBe(hasAccount && !seen.hasAccount);

    // A refusal is told, unless it was the player's own account that stood in the way.
    if (event === 'foreign' || (event === 'refused' && to === 'filling'))
      expect(tasks).toEqual([from === 'proving' ? 'tellTaken' : 'tellRefusal']);

    // Whoever has an account is in, or gets in by the next press.
    const isIn = seen.isIn || to === 'joined';
    if (hasAccount && !isIn && to !== 'entering') {
      expect(ACCOUNT_OPENING.states[to].on.pressed).toEqual(['entering', 'welcome', 'logIn']);
      if (from !== to && event !== 'codeAsked') expect(tasks).toContain('tellReady');
    }

    if (hasLeft) expect(does('logIn', 'claim', 'prove', 'openNextStep', 'send')).toBe(false);
    return { isOpen: isOpen || does('send'), isAskedAnew, hasAccount, isIn, hasLeft };
  });
  expect([...reached].sort()).toEqual(Object.keys(ACCOUNT_OPENING.states).sort());
});

const AT_SENDING = { isOpen: false, hasAccount: false };
