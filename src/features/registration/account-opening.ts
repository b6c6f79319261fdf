import { type Machine, never, stays } from '#/core/machines/machine';

/**
 * How an account is opened, whichever form asks for it. What a state is about stands beside it; `open-account.ts` does
 * the tasks. In every state:
 * - A press is one account: what has been sent is looked for before anything is sent again.
 * - A refusal is told once and ends the matter; an unknown outcome is none.
 * - Whoever has an account gets in, by this press or by the next one.
 * - An account counts as new only where its address was seen without one.
 * - Whoever has left is not logged in, but hears that their account is there.
 */
const events = {
  pressed: 'The button of a step is pressed',
  back: 'The player goes a step back, or asks to leave',
  left: 'The player has left, or begun another login',

  complete: 'The last step has passed',
  stepDone: 'An earlier step has passed',
  incomplete: 'Something has to be mended, and the step shows it',

  opened: 'The account is there',
  refused: 'The registration is refused',
  lost: 'The answer to the registration is lost',

  found: 'The address has an account now',
  doubtful: 'The address has an account, and nobody has seen it without one',
  notFound: 'The address has no account, or none yet',
  silent: 'Nobody answers the question',

  entered: 'The player is logged in',
  codeAsked: 'The login goes on with a second factor',
  shutOut: 'The login fails',

  claimed: 'The new password opens an account that was not there before',
  recognised: 'The password opens an account that may be an older one of the player',
  foreign: "There is no such account, or it is somebody else's",
} as const;

const tasks = {
  check: 'check the step',
  openNextStep: 'open the next step',
  send: 'send what was checked',
  lookUp: 'ask whether the address has an account',
  claim: 'try the new password on the account of the address',
  prove: 'try the password on the account that was found',
  logIn: 'log in',
  announce: 'tell analytics and attribution of a new player, and remember the address',
  welcome: 'queue the screens for newcomers, who see them after the login',
  finish: 'acknowledge the terms, where the form has asked for that',
  tellRefusal: 'show why there is no account',
  tellTaken: 'say that the address has an account',
  tellToTryAgain: 'ask for another try',
  tellUnknown: 'say that nobody knows yet, and that another press finds out',
  tellReady: 'say that the account is ready to log in',
} as const;

export type OpeningEvent = keyof typeof events;

type State =
  | 'filling'
  | 'checking'
  | 'stopping'
  | 'sending'
  | 'sendingAlone'
  | 'looking'
  | 'lookingAlone'
  | 'unsure'
  | 'resuming'
  | 'claiming'
  | 'proving'
  | 'entering'
  | 'outside'
  | 'joined';

const CHECKED = ['complete', 'stepDone', 'incomplete'] as const;
const ANSWERS = ['opened', 'refused', 'lost'] as const;
const LOOKED_UP = ['found', 'doubtful', 'notFound', 'silent'] as const;
const LOGGED_IN = ['entered', 'codeAsked', 'shutOut'] as const;
const CLAIMED = ['claimed', 'recognised', 'foreign'] as const;
/** Nothing has been asked. */
const AT_REST = never(...CHECKED, ...ANSWERS, ...LOOKED_UP, ...LOGGED_IN, ...CLAIMED);

export const ACCOUNT_OPENING: Machine<State, OpeningEvent, keyof typeof tasks> = {
  title: 'Opening an account',
  start: 'filling',
  events,
  tasks,
  regardless: {
    'The app goes to the background and comes back': 'every question goes on, and its answer counts as ever.',
    'The network goes and comes back': 'a question that gets no answer counts as lost or silent.',
    'Something is typed': 'what was checked is what is sent; what changes during a check is checked, too.',
    'The session ends': 'nobody is logged in here.',
  },
  states: {
    filling: {
      about: 'The player fills in the form; nothing is under way.',
      on: {
        pressed: ['checking', 'check'],
        ...stays('back', 'left'),
        ...AT_REST,
      },
    },
    checking: {
      about: 'What the player has filled in is checked.',
      on: {
        complete: ['sending', 'send'],
        stepDone: ['filling', 'openNextStep'],
        incomplete: ['filling'],
        back: ['stopping'],
        left: ['stopping'],
        ...stays('pressed'),
        ...never(...ANSWERS, ...LOOKED_UP, ...LOGGED_IN, ...CLAIMED),
      },
    },
    stopping: {
      about: 'The player has turned back while the step was checked: nothing is sent, and nothing opens.',
      on: {
        complete: ['filling'],
        stepDone: ['filling'],
        incomplete: ['filling'],
        ...stays('pressed', 'back', 'left'),
        ...never(...ANSWERS, ...LOOKED_UP, ...LOGGED_IN, ...CLAIMED),
      },
    },
    sending: {
      about: 'The registration is on its way.',
      on: {
        opened: ['entering', 'announce', 'welcome', 'logIn'],
        refused: ['claiming', 'claim'],
        lost: ['looking', 'lookUp'],
        left: ['sendingAlone'],
        ...stays('pressed', 'back'),
        ...never(...CHECKED, ...LOOKED_UP, ...LOGGED_IN, ...CLAIMED),
      },
    },
    sendingAlone: {
      about: 'The registration is on its way, but its player has left.',
      on: {
        opened: ['outside', 'announce', 'tellReady'],
        refused: ['filling', 'tellRefusal'],
        lost: ['lookingAlone', 'lookUp'],
        ...stays('pressed', 'back', 'left'),
        ...never(...CHECKED, ...LOOKED_UP, ...LOGGED_IN, ...CLAIMED),
      },
    },
    looking: {
      about: 'The answer is lost: is there an account?',
      on: {
        found: ['entering', 'announce', 'welcome', 'logIn'],
        doubtful: ['proving', 'prove'],
        notFound: ['unsure', 'tellToTryAgain'],
        silent: ['unsure', 'tellUnknown'],
        left: ['lookingAlone'],
        ...stays('pressed', 'back'),
        ...never(...CHECKED, ...ANSWERS, ...LOGGED_IN, ...CLAIMED),
      },
    },
    lookingAlone: {
      about: 'The answer is lost, and the player has left.',
      on: {
        found: ['outside', 'announce', 'tellReady'],
        doubtful: ['unsure', 'tellUnknown'],
        notFound: ['unsure', 'tellToTryAgain'],
        silent: ['unsure', 'tellUnknown'],
        ...stays('pressed', 'back', 'left'),
        ...never(...CHECKED, ...ANSWERS, ...LOGGED_IN, ...CLAIMED),
      },
    },
    unsure: {
      about: 'Sent, but the account may still be in the making. The next press begins by looking for it.',
      on: {
        pressed: ['resuming', 'lookUp'],
        ...stays('back', 'left'),
        ...AT_REST,
      },
    },
    resuming: {
      about: 'What has come of the registration before?',
      on: {
        found: ['entering', 'announce', 'welcome', 'logIn'],
        doubtful: ['proving', 'prove'],
        notFound: ['checking', 'check'],
        silent: ['unsure', 'tellUnknown'],
        left: ['lookingAlone'],
        ...stays('pressed', 'back'),
        ...never(...CHECKED, ...ANSWERS, ...LOGGED_IN, ...CLAIMED),
      },
    },
    claiming: {
      about:
        "Refused, perhaps for the sake of the player's own account: phones may send a request twice when a connection breaks.",
      on: {
        claimed: ['joined', 'announce', 'welcome', 'finish'],
        recognised: ['joined'],
        foreign: ['filling', 'tellRefusal'],
        codeAsked: ['filling'],
        ...stays('pressed', 'back', 'left'),
        ...never(...CHECKED, ...ANSWERS, ...LOOKED_UP, 'entered', 'shutOut'),
      },
    },
    proving: {
      about: "The account that was found may be an older one, and somebody else's: the password tells.",
      on: {
        recognised: ['joined', 'finish'],
        foreign: ['filling', 'tellTaken'],
        codeAsked: ['filling'],
        silent: ['unsure', 'tellUnknown'],
        ...stays('pressed', 'back', 'left'),
        ...never(...CHECKED, ...ANSWERS, 'found', 'doubtful', 'notFound', 'entered', 'shutOut', 'claimed'),
      },
    },
    entering: {
      about:
        'The account is there, and its player is being logged in. Whoever leaves ends the login by that.',
      on: {
        entered: ['joined', 'finish'],
        codeAsked: ['outside'],
        shutOut: ['outside', 'tellReady'],
        ...stays('pressed', 'back', 'left'),
        ...never(...CHECKED, ...ANSWERS, ...LOOKED_UP, ...CLAIMED),
      },
    },
    outside: {
      about: 'The account is there, its player is not in. The next press logs in.',
      on: {
        pressed: ['entering', 'welcome', 'logIn'],
        ...stays('back', 'left'),
        ...AT_REST,
      },
    },
    joined: {
      about: 'The player is in; the form goes.',
      on: {
        ...stays('pressed', 'back', 'left'),
        ...AT_REST,
      },
    },
  },
};
