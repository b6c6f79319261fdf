/*
 * Describes a payment or login by bank, and a withdrawal, as plain data: for each state, what an
 * event leads to. An entry is either the next state followed by the tasks that come with it, or a
 * mark that the event changes nothing or is not expected there. Nothing is carried out here. Rows
 * that several states have in common are built first and spread into them, so a key written later
 * wins over the same key from a spread above it. Changing a shared row therefore changes each
 * state that does not override it.
 */
import { type Machine, never, stays } from '#/core/machines/machine';

/**
 * Paying and logging in through the player's bank, as a table. What must hold in every state, and is tested on every way
 * through it: money that has moved is mentioned and never asked for again; one press is one payment; a refusal is the last
 * word; whoever has paid gets in; who has left is not moved.
 */
const events = {
  pressed: 'A payment or login is pressed for once more',
  pressedAgain: '"Try again" is pressed',
  back: 'The player wants to leave',
  left: 'The player leaves, or the screen has gone, whoever has taken it away',
  sessionEnded: 'The session of the player has ended',

  opened: 'The back office has opened the payment',
  notOpened: 'It has not: a refusal, or no answer',

  shown: 'The page has loaded',
  approving: 'The player is asked to approve the payment',
  agreed: 'The player has approved it',
  cancelled: 'The player has cancelled at the bank',
  failed: 'The bank has failed',
  completed: 'The bank is done with a payment',
  recognised: 'The bank is done with a login alone',
  closed: 'The page closes itself',
  broken: 'The page is answered with an error',
  died: 'The page did not load, or the phone has ended it',

  paid: 'The back office has the money',
  coming: 'The money is on its way',
  unpaid: 'No money moves, and the player may come in',
  refused: 'No money moves, and the visitor stays outside',
  unanswered: 'The back office has no answer',

  in: 'The player is logged in, or was so before',
  shutOut: 'The login is refused, or gets no answer',
  superseded: 'Another login has taken the place of this one',

  read: 'The receipt has been open for a moment, or a button on it is pressed; after a login, the app has started',
  missed: 'The receipt has gone before anybody could read it',
} as const;
/**
 * Taken from the keys, so a new event is added above and the union follows. Two pairs are easily
 * confused. "completed" leads to asking, where money may have moved, while "recognised" leads to
 * identifying, where paid and coming are not expected. "unpaid" and "refused" both mean that no
 * money moves, but during the wait for an answer only "unpaid" goes on to log the player in.
 */
export type PaymentEvent = keyof typeof events;

/**
 * Transitions name these after the next state. The three questions differ by what is known:
 * askOutcome follows a finished or approved payment, askReason a failure at the bank,
 * askAboutMoney a departure without a known approval. openPayment stands in one transition alone,
 * from refused on pressedAgain, so the start state counts on the first request having been made
 * already. openPage likewise belongs to the first opening only; a second try loads its new payment
 * with reload.
 */
const tasks = {
  openPayment: 'ask the back office to open the payment',
  openPage: "open the bank's page",
  reload: 'load the page anew',
  askToLeave: 'ask whether to leave',
  letGo: 'let the player leave',
  close: 'close the page',
  tellReason: 'tell why it was not opened',
  tellError: 'tell that something went wrong',
  askOutcome: 'ask what came of it, until it is known or for 12 seconds',
  askReason: 'ask why, until there is an answer',
  askAboutMoney: 'ask whether money is on its way',
  letIn: 'log in whoever is not in yet',
  letInLater: 'log in whoever is not in yet, once nothing is open that the login would take away',
  giveUpLogin: 'give up the login',
  showOutcome: 'show the receipt; a visitor reads it after the start that follows the login',
  offerReceipt: 'tell what came of it by a notice; a press on it opens the receipt',
  tellOutcome:
    'tell what came of it by a notice; a press on it opens the receipt. A visitor reads it after the login',
  tellOfMoney: 'tell that the payment is being reviewed',
  tellFailure: 'tell that the payment has failed',
} as const;

/**
 * Kept in step with the descriptions above by taking their keys. It goes into the check at the
 * foot of PAYMENT, so a new task needs its description before a transition can name it.
 */
type PaymentTask = keyof typeof tasks;

/**
 * Awaited only in opening and openingAgain. The player can leave either of them before the answer
 * comes: opening goes to over on "left", and an "opened" that arrives afterwards must change
 * nothing, which is why over lets both pass.
 */
const ANSWERS_TO_OPENING = ['opened', 'notOpened'] as const;
/**
 * Whatever the bank's page can report. In opening there is no page yet, so the whole list is ruled
 * out there; over ignores it. WITHOUT_PAGE lets the page repeat itself but rules out approving and
 * agreed, and the states in which a late approval can still arrive put these back after the
 * spread. In askingWhy, for example, "agreed" leads to asking, because a failure reported earlier
 * no longer settles the matter.
 */
const PAGE = [
  'shown',
  'approving',
  'agreed',
  'cancelled',
  'failed',
  'completed',
  'recognised',
  'closed',
  'broken',
  'died',
] as const;
/**
 * The first four mean the same wherever the player waits, hence ANSWERED. "unanswered" is left out
 * of that row because its meaning depends on what came before: asking tells that the payment is
 * being reviewed, askingWhy and identifying tell of an error, and askingOn ends silently, since
 * each way into it has already told of the money. After leaving, an answer can lead to a second
 * question: wondering on "coming" goes to askingOn with tellOfMoney and askOutcome, and "paid"
 * there goes to payerAway.
 */
const OUTCOMES = ['paid', 'coming', 'unpaid', 'refused', 'unanswered'] as const;
/**
 * Awaited in payerComingIn, payerAway and comingIn. A login that is shut out must not hide a
 * payment: payerComingIn goes to payerOutside, where "Try again" repeats the login and not the
 * payment, whereas comingIn goes to refused, where it opens a new payment. payerAway ends without
 * a word, because the player was told of the money on the way there. Leaving gives up the login in
 * comingIn, but not in payerComingIn.
 */
const ANSWERS_TO_LOGIN = ['in', 'shutOut', 'superseded'] as const;

/** A press counts once; the end of a session takes the screen away, and that is what counts. */
const UNMOVED = { ...stays('pressed', 'pressedAgain', 'sessionEnded', 'read'), ...never('missed') };
/**
 * The ground on which the other rows stand: no question is open, so no answer is expected. A state
 * that does ask must name its answers after the spread, or this row would rule them out.
 * identifying, for example, takes up unpaid, refused and unanswered again, while the answers to a
 * login stay ruled out until letIn has been ordered.
 */
const NOT_ASKED = never(...ANSWERS_TO_OPENING, ...OUTCOMES, ...ANSWERS_TO_LOGIN);
/** The page has come to its end, and repeats itself at most. */
const WITHOUT_PAGE = { ...UNMOVED, ...NOT_ASKED, ...stays(...PAGE), ...never('approving', 'agreed') };
/** Who has left after agreeing to pay hears of it at once, and gets in as soon as the money is known of. */
const FOLLOWED = ['askingOn', 'tellOfMoney', 'askOutcome'] as const;
/** Left without an approval that the app knows of. The page that is being closed may still have a last word. */
const AWAY = {
  ...WITHOUT_PAGE,
  ...stays('left'),
  approving: ['doubting'],
  agreed: FOLLOWED,
  completed: FOLLOWED,
  cancelled: ['over'],
  failed: ['over'],
  paid: FOLLOWED,
  coming: FOLLOWED,
  unpaid: ['over'],
  refused: ['over'],
} as const;

/** How the page goes on, wherever it is. */
const ON_PAGE = {
  ...UNMOVED,
  ...NOT_ASKED,
  shown: 'stays',
  approving: ['approving'],
  agreed: ['agreed'],
  cancelled: ['cancelled'],
  failed: ['askingWhy', 'askReason'],
  completed: ['asking', 'askOutcome'],
  recognised: ['identifying', 'askOutcome'],
} as const;
/** Nothing is approved yet. */
const UNDECIDED = {
  ...ON_PAGE,
  closed: ['wondering', 'close', 'askAboutMoney'],
  broken: ['wondering', 'close', 'tellError', 'askAboutMoney'],
  left: ['wondering', 'askAboutMoney'],
} as const;
/** The bank takes the money, whatever the app does. */
const DECIDED = {
  ...ON_PAGE,
  ...never('recognised'),
  ...stays('approving', 'agreed'),
  closed: ['askingOn', 'close', 'tellOfMoney', 'askOutcome'],
  broken: ['asking', 'askOutcome'],
  left: FOLLOWED,
} as const;
/** How the player stops reading a receipt, whatever it tells. */
const READING = { read: ['over'], missed: ['over', 'offerReceipt'] } as const;
/** What the back office knows, as long as the player waits for it. */
const ANSWERED = {
  paid: ['payerComingIn', 'letIn'],
  coming: ['payerComingIn', 'letIn'],
  unpaid: ['comingIn', 'letIn'],
  refused: ['refused'],
} as const;

/**
 * A payment that goes well runs opening, loading, atBank, approving, agreed, asking,
 * payerComingIn, receipt, over. "back" never changes the state: it only orders letGo or
 * askToLeave, and the move comes with "left". A page that dies is treated by what may have been
 * approved. From atBank it is loaded anew, and if it dies again before it is shown, the player
 * reads so in pageLost. From approving or agreed it goes to returning, and a further death there
 * leads to asking, since the back office can tell what the page no longer can.
 */
export const PAYMENT = {
  title: 'Paying and logging in by bank',
  start: 'opening',
  events,
  tasks,
  regardless: {
    'The app goes to the background and comes back':
      'the page and every question go on; a page that the phone ends meanwhile has died.',
    'Profile, tags, balance, language or settings change':
      'what was pressed for is what is paid: it is fixed with the press, also for a second try.',
    'The network goes and comes back':
      'the page sees to itself; a question that gets no answer counts as unanswered.',
    'The app is ended, or starts anew':
      'the phone remembers a payment until it is over; the player hears what came of it after the next login.',
  },
  states: {
    opening: {
      about: 'The player has pressed. The button is busy.',
      on: {
        ...WITHOUT_PAGE,
        ...never(...PAGE, 'back'),
        opened: ['loading', 'openPage'],
        notOpened: ['over', 'tellReason'],
        left: ['over'],
        sessionEnded: ['over'],
      },
    },
    loading: {
      about: "The bank's page is loading.",
      on: {
        ...UNDECIDED,
        shown: ['atBank'],
        died: ['pageLost'],
        back: ['loading', 'letGo'],
      },
    },
    atBank: {
      about: 'The player is at the bank and has approved nothing.',
      on: {
        ...UNDECIDED,
        died: ['loading', 'reload'],
        back: ['atBank', 'askToLeave'],
      },
    },
    approving: {
      about: 'The player may approve the payment at any moment, also in an app of the bank.',
      on: {
        ...ON_PAGE,
        ...never('recognised'),
        closed: ['doubting', 'close', 'askAboutMoney'],
        broken: ['doubting', 'close', 'tellError', 'askAboutMoney'],
        died: ['returning', 'reload'],
        back: ['approving', 'askToLeave'],
        left: ['doubting', 'askAboutMoney'],
      },
    },
    agreed: {
      about: 'The player has approved the payment: the bank takes the money, whatever the app does.',
      on: {
        ...DECIDED,
        died: ['returning', 'reload'],
        back: ['agreed', 'askToLeave'],
      },
    },
    returning: {
      about: 'The page of a payment that may be approved is loading anew.',
      on: {
        ...DECIDED,
        shown: ['agreed'],
        died: ['asking', 'askOutcome'],
        back: ['returning', 'askToLeave'],
      },
    },
    cancelled: {
      about: 'The player has cancelled at the bank, whose page says so.',
      on: {
        ...ON_PAGE,
        ...stays('cancelled'),
        closed: ['over', 'close'],
        broken: ['over', 'close', 'tellError'],
        died: ['over', 'close'],
        back: ['cancelled', 'letGo'],
        left: ['over'],
      },
    },
    askingWhy: {
      about: 'The bank has failed, and the back office is asked why.',
      on: {
        ...WITHOUT_PAGE,
        ...ANSWERED,
        approving: 'stays',
        agreed: ['asking', 'askOutcome'],
        completed: ['asking', 'askOutcome'],
        unanswered: ['over', 'close', 'tellError'],
        back: ['askingWhy', 'letGo'],
        left: ['over'],
      },
    },
    asking: {
      about: 'The bank is done with the payment, and the back office is asked what came of it.',
      on: {
        ...WITHOUT_PAGE,
        ...ANSWERED,
        ...stays('approving', 'agreed'),
        unanswered: ['over', 'close', 'tellOfMoney'],
        back: ['asking', 'askToLeave'],
        left: ['askingOn', 'tellOfMoney'],
      },
    },
    askingOn: {
      about: 'The player has agreed to pay and left. The back office is still asked what came of it.',
      on: {
        ...WITHOUT_PAGE,
        ...stays('approving', 'agreed', 'left'),
        cancelled: ['over', 'tellFailure'],
        failed: ['over'],
        paid: ['payerAway', 'letInLater'],
        coming: ['payerAway', 'letInLater'],
        unpaid: ['over', 'tellFailure'],
        refused: ['over', 'tellFailure'],
        unanswered: ['over'],
        back: ['askingOn', 'letGo'],
      },
    },
    identifying: {
      about: 'The bank knows who the player is, and the back office is asked.',
      on: {
        ...WITHOUT_PAGE,
        ...never('paid', 'coming'),
        unpaid: ['comingIn', 'letIn'],
        refused: ['refused'],
        unanswered: ['over', 'close', 'tellError'],
        back: ['identifying', 'letGo'],
        left: ['over'],
      },
    },
    payerComingIn: {
      about: 'The player has paid and is being logged in.',
      on: {
        ...WITHOUT_PAGE,
        in: ['receipt', 'showOutcome'],
        shutOut: ['payerOutside'],
        superseded: ['over', 'close', 'tellOfMoney'],
        back: ['payerComingIn', 'letGo'],
        left: ['payerAway', 'tellOfMoney'],
      },
    },
    payerAway: {
      about: 'The player has paid and left, has heard so, and gets in all the same.',
      on: {
        ...WITHOUT_PAGE,
        ...stays('left'),
        in: ['over', 'tellOutcome'],
        shutOut: ['over'],
        superseded: ['over'],
        back: ['payerAway', 'letGo'],
      },
    },
    payerOutside: {
      about: 'The player reads that the money has come, but the login has not gone through.',
      on: {
        ...WITHOUT_PAGE,
        pressedAgain: ['payerComingIn', 'letIn'],
        back: ['payerOutside', 'letGo'],
        left: ['over'],
      },
    },
    comingIn: {
      about: 'Nothing was paid, and the player is being logged in.',
      on: {
        ...WITHOUT_PAGE,
        in: ['failure', 'showOutcome'],
        shutOut: ['refused'],
        superseded: ['over', 'close'],
        back: ['comingIn', 'letGo'],
        left: ['over', 'giveUpLogin'],
      },
    },
    refused: {
      about: 'The player reads why it has not gone through.',
      on: {
        ...WITHOUT_PAGE,
        pressedAgain: ['openingAgain', 'openPayment'],
        back: ['refused', 'letGo'],
        left: ['over'],
      },
    },
    openingAgain: {
      about: 'The player tries again. The button is busy.',
      on: {
        ...WITHOUT_PAGE,
        opened: ['loading', 'reload'],
        notOpened: ['refused', 'tellReason'],
        back: ['openingAgain', 'letGo'],
        left: ['over'],
      },
    },
    pageLost: {
      about: 'The player reads that the page could not be shown.',
      on: {
        ...WITHOUT_PAGE,
        back: ['pageLost', 'letGo'],
        left: ['wondering', 'askAboutMoney'],
      },
    },
    wondering: {
      about: 'The player has left the bank without having approved anything that the app knows of.',
      on: {
        ...AWAY,
        unanswered: ['over'],
        back: ['wondering', 'letGo'],
      },
    },
    doubting: {
      about: 'The player has left while the payment was to be approved.',
      on: {
        ...AWAY,
        unanswered: ['over', 'tellOfMoney'],
        back: ['doubting', 'letGo'],
      },
    },
    receipt: {
      about: 'The player reads that the money has come, or is on its way.',
      on: {
        ...WITHOUT_PAGE,
        ...stays('left'),
        ...READING,
        sessionEnded: ['over', 'tellOfMoney'],
        back: ['receipt', 'letGo'],
      },
    },
    failure: {
      about: 'No money has moved: the player reads so, or is greeted.',
      on: {
        ...WITHOUT_PAGE,
        ...stays('left'),
        ...READING,
        sessionEnded: ['over'],
        back: ['failure', 'letGo'],
      },
    },
    over: {
      about: 'All is done and said. A further press begins anew.',
      on: {
        ...UNMOVED,
        ...stays(...ANSWERS_TO_OPENING, ...PAGE, ...OUTCOMES, ...ANSWERS_TO_LOGIN, 'left', 'missed'),
        back: ['over', 'letGo'],
      },
    },
  },
} as const satisfies Machine<PaymentState, PaymentEvent, PaymentTask>;

/**
 * Written out by hand, because names taken from PAYMENT would refer back to the table that is
 * checked against them. A new state needs its name here, its entry above and a way to reach it, as
 * the test compares the states reached with those listed. wondering and doubting differ in what
 * silence means: left from atBank, an unanswered question ends without a word; left from
 * approving, it ends with tellOfMoney, because the player may have approved. Telling of cut-off
 * payments waits unless the state is receipt, failure or over.
 */
export type PaymentState =
  | 'opening'
  | 'loading'
  | 'atBank'
  | 'approving'
  | 'agreed'
  | 'returning'
  | 'cancelled'
  | 'askingWhy'
  | 'asking'
  | 'askingOn'
  | 'identifying'
  | 'payerComingIn'
  | 'payerAway'
  | 'payerOutside'
  | 'comingIn'
  | 'refused'
  | 'openingAgain'
  | 'pageLost'
  | 'wondering'
  | 'doubting'
  | 'receipt'
  | 'failure'
  | 'over';

/** The player reads what came of a withdrawal. */
const ANSWERED_WITHDRAWAL = {
  ...stays('pressed', 'left', 'returned'),
  ...never('taken', 'refused', 'unanswered'),
  ...READING,
} as const;

/** A withdrawal is asked for once, and its answer awaited; the player may go on playing meanwhile. */
export const WITHDRAWAL = {
  title: 'Withdrawing to the bank',
  start: 'asked',
  events: {
    pressed: 'A withdrawal is pressed for once more',
    left: 'Something else is in front of the cashier, or it is closed',
    returned: 'The cashier is in front again',
    taken: 'The back office has taken it on',
    refused: 'It has refused, or nothing was sent',
    unanswered: 'The answer is lost, and the list of withdrawals does not tell',
    sessionEnded: 'The session of the player has ended',
    read: 'The receipt has been open for a moment, or a button on it is pressed',
    missed: 'The receipt has gone before anybody could read it',
  },
  tasks: {
    showReceipt: 'show the receipt',
    offerReceipt: 'tell what came of it by a notice; a press on it opens the receipt',
    tellOfMoney: 'tell that the payment is being reviewed',
    tellFailure: 'tell that the withdrawal has failed',
  },
  regardless: {
    'The app is ended, or starts anew':
      'the phone remembers a withdrawal until it is over; after the next login the player hears that it is being reviewed.',
  },
  states: {
    asked: {
      about: 'The back office is asked to pay out. The button is busy.',
      on: {
        ...stays('pressed', 'returned', 'read'),
        ...never('missed'),
        left: ['away'],
        taken: ['receipt', 'showReceipt'],
        refused: ['failure', 'showReceipt'],
        unanswered: ['receipt', 'showReceipt'],
        sessionEnded: ['loggedOut'],
      },
    },
    away: {
      about: 'The player does something else meanwhile.',
      on: {
        ...stays('pressed', 'left', 'read'),
        ...never('missed'),
        returned: ['asked'],
        taken: ['over', 'offerReceipt'],
        refused: ['over', 'offerReceipt'],
        unanswered: ['over', 'offerReceipt'],
        sessionEnded: ['loggedOut'],
      },
    },
    loggedOut: {
      about: 'The session has ended before the answer, which may be a refusal for that very reason.',
      on: {
        ...stays('pressed', 'left', 'returned', 'sessionEnded', 'read'),
        ...never('missed'),
        taken: ['over', 'tellOfMoney'],
        refused: ['over', 'tellFailure'],
        unanswered: ['over', 'tellOfMoney'],
      },
    },
    receipt: {
      about: 'The player reads that the money is on its way.',
      on: {
        ...ANSWERED_WITHDRAWAL,
        sessionEnded: ['over', 'tellOfMoney'],
      },
    },
    failure: {
      about: 'The player reads that no money has moved.',
      on: {
        ...ANSWERED_WITHDRAWAL,
        sessionEnded: ['over'],
      },
    },
    over: {
      about: 'All is done and said. A further press begins anew.',
      on: stays(
        'pressed',
        'left',
        'returned',
        'taken',
        'refused',
        'unanswered',
        'sessionEnded',
        'read',
        'missed',
      ),
    },
  },
} as const satisfies Machine<WithdrawalState, WithdrawalEvent, WithdrawalTask>;

/**
 * asked and away swap on "left" and "returned" without any task, so only the place of the player
 * at the moment of the answer decides between a receipt and a notice. loggedOut has no way back:
 * "returned" changes nothing there, and the answer ends it with a plain message. A lost answer
 * goes to receipt like a withdrawal taken on, never to failure, because the money may be moving.
 */
type WithdrawalState = 'asked' | 'away' | 'loggedOut' | 'receipt' | 'failure' | 'over';
/**
 * Unlike PaymentEvent this is listed by hand, so it must be changed together with the events of
 * WITHDRAWAL. One of taken, refused and unanswered comes once, which is why receipt and failure
 * rule out all three.
 */
type WithdrawalEvent =
  'pressed' | 'left' | 'returned' | 'taken' | 'refused' | 'unanswered' | 'sessionEnded' | 'read' | 'missed';
/**
 * Each of these says something to the player, and the test counts them as words spoken; a silent
 * task would upset that count. Normally one is enough. A receipt missed at once makes two: asked
 * on "taken" orders showReceipt, then receipt on "missed" orders offerReceipt.
 */
type WithdrawalTask = 'showReceipt' | 'offerReceipt' | 'tellOfMoney' | 'tellFailure';
