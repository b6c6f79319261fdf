import { act, fireEvent, render, screen } from '@testing-library/react';
import { getLogger } from '#/core/logger/logger';
import { ConfirmationModal, ConfirmationModalHost } from './ConfirmationModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => {
  act(() => jest.advanceTimersByTime(milliseconds));
  // No animation plays here, so each is told that it has ended.
  for (const element of document.querySelectorAll('body *')) fireEvent.animationEnd(element);
};
const onClosed = jest.fn();
const show = (title: string, buttons: { title: string; onPress?: () => void }[] = []) =>
  act(() => ConfirmationModal.show({ name: title, title, buttons, onClosed: () => onClosed(title) }));
const hide = () => act(() => void ConfirmationModal.hide());
const isOpen = (title: string) => screen.queryByRole('heading', { name: title }) !== null;

test('hiding also stops every dialog that is about to appear, and whoever waits for their end hears of it', () => {
  render(<ConfirmationModalHost />);
  show('one');
  pass(50);
  show('two');
  hide();
  pass(1000);
  expect([isOpen('one'), isOpen('two')]).toEqual([false, false]);
  expect(onClosed.mock.calls).toEqual([['one'], ['two']]);
});

test('a button closes its own dialog, not the one that its action raises', () => {
  render(<ConfirmationModalHost />);
  show('Low balance', [{ title: 'Deposit', onPress: () => show('Choose a method', [{ title: 'Cancel' }]) }]);
  pass(100);
  fireEvent.click(screen.getByText('Deposit'));
  pass(1000);
  expect(isOpen('Choose a method')).toBe(true);

  fireEvent.click(screen.getByText('Cancel'));
  pass(1000);
  expect(isOpen('Choose a method')).toBe(false);
});

test.each([
  ['that can be closed without an answer', [{ title: 'Deposit', onPress() {} }, { title: 'Close' }], false],
  ['that wants an answer', [{ title: 'I understand', onPress() {} }], true],
  ['that its raiser will close', [], true],
])('the back button and a dialog %s', (_, buttons, staysOpen) => {
  render(<ConfirmationModalHost />);
  show('Low balance', buttons);
  pass(100);
  fireEvent.keyUp(document.body, { key: 'Escape' });
  pass(1000);
  expect(isOpen('Low balance')).toBe(staysOpen);
});

test('a modal screen that opens hides the dialog below it and answers from then on', () => {
  const warn = jest.spyOn(getLogger(), 'warn');
  render(<ConfirmationModalHost />);
  show('NewVersionAvailableNotification');
  pass(100);
  const modal = render(<ConfirmationModalHost />);
  expect(warn.mock.calls).toEqual([[expect.stringContaining('"NewVersionAvailableNotification"')]]);
  pass(1000);
  expect(isOpen('NewVersionAvailableNotification')).toBe(false);

  show('inside');
  pass(100);
  expect(isOpen('inside')).toBe(true);
  modal.unmount();
  expect(isOpen('inside')).toBe(false);
});
