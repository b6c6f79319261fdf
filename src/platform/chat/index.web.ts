import { record } from '../record';
import type { Chat } from './types';

/** Where the sandbox plays the service's messenger. */
const MESSENGER = '/sandbox/messenger';

let user = 'visitor';
/** What the app has told the service of the user. */
let about: Record<string, string> = {};
let messenger: HTMLDialogElement | undefined;

function open(space: 'messages' | 'help'): void {
  close();
  const dialog = document.createElement('dialog');
  Object.assign(dialog.style, { width: '100%', height: '100%', padding: '0', border: 'none' });
  dialog.setAttribute('aria-label', 'Messenger');
  const frame = document.createElement('iframe');
  frame.title = 'Messenger';
  frame.src = `${MESSENGER}?${new URLSearchParams({ ...about, user, space })}`;
  Object.assign(frame.style, { width: '100%', height: '100%', border: 'none' });
  // The messenger brings its own cross.
  frame.onload = () => frame.contentWindow?.addEventListener('close-messenger', close);
  dialog.append(frame);
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
  messenger = dialog;
}

function close(): void {
  messenger?.close();
  messenger = undefined;
}

const call =
  <Arguments extends unknown[]>(name: keyof Chat, act?: (...given: Arguments) => void) =>
  async (...given: Arguments) => {
    record('chat', name, given[0]);
    act?.(...given);
  };

export const chat: Chat = {
  start: call('start'),
  logIn: call('logIn', ({ userId }) => {
    user = userId;
  }),
  logInVisitor: call('logInVisitor', () => {
    user = 'visitor';
  }),
  logOut: call('logOut', () => {
    user = 'visitor';
    about = {};
    close();
  }),
  setUserToken: call('setUserToken'),
  setAuthTokens: call('setAuthTokens'),
  updateUser: call('updateUser', ({ customAttributes }) => {
    about = { ...about, ...customAttributes };
  }),
  setBottomPadding: call('setBottomPadding'),
  showInAppMessages: call('showInAppMessages'),
  open: call('open', () => open('messages')),
  openHelpCenter: call('openHelpCenter', () => open('help')),
  close: call('close', close),
};
