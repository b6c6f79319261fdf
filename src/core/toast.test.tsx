import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { useOverlayHost } from './overlays/overlay-host';
import { Toast, type ToastOptions, toastOverlay } from './toast';

const shown: [host: string, options: ToastOptions][] = [];

function Host({ name }: { name: string }) {
  useOverlayHost(toastOverlay, {
    show: (options) => shown.push([name, options]),
    hide: () => shown.push([name, {}]),
  });
  return null;
}

beforeEach(() => {
  jest.useFakeTimers();
  shown.length = 0;
});
afterEach(() => jest.useRealTimers());

test('notices go to the host mounted last at the moment they appear', () => {
  Toast.error({ message: 'before any host' });
  jest.runAllTimers();

  const screen = render(<Host name="root" />);
  const modal = render(<Host name="modal" />);
  Toast.error({ message: 'now', type: 'SUCCESS' });
  Toast.show({ message: 'later', delay: 2000 });
  jest.advanceTimersByTime(0);
  act(() => modal.unmount());
  Toast.hide();
  jest.advanceTimersByTime(2000);
  screen.unmount();
  Toast.hide();

  expect(shown).toEqual([
    ['modal', { message: 'now', type: 'ERROR' }],
    ['root', {}],
    ['root', { message: 'later', delay: 2000 }],
  ]);
});

test('a host is called with what it last rendered', () => {
  const screen = render(<Host name="first" />);
  screen.rerender(<Host name="second" />);
  Toast.hide();
  expect(shown).toEqual([['second', {}]]);
});

test('a host on a tab that the player has left answers only when it is alone', () => {
  let isFocused = true;
  const tab = { isFocused: () => isFocused } as NavigationProp<ParamListBase>;
  const onTab = <Host name="tab" />;
  const lonely = render(<NavigationContext value={tab}>{onTab}</NavigationContext>);
  isFocused = false;
  Toast.hide();
  lonely.unmount();

  render(<Host name="root" />);
  render(<NavigationContext value={tab}>{onTab}</NavigationContext>);
  Toast.hide();
  isFocused = true;
  Toast.hide();
  expect(shown.map(([name]) => name)).toEqual(['tab', 'root', 'tab']);
});
