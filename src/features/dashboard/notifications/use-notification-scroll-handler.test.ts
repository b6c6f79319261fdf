import { renderHook } from '@testing-library/react';
import { useNotificationScrollHandler } from './use-notification-scroll-handler';

const onClose = jest.fn();
beforeEach(() => onClose.mockClear());

function openList() {
  const { result } = renderHook(() => useNotificationScrollHandler(onClose));
  type Handlers = typeof result.current;
  const touch = (pageY: number) => ({ nativeEvent: { touches: [{ pageY }] } });
  const send = (name: keyof Handlers, event: object) =>
    (result.current[name] as (event: object) => void)(event);
  return {
    touch: (pageY: number) => send('handleTouchStart', touch(pageY)),
    drag: (pageY: number) => send('handleTouchMove', touch(pageY)),
    scroll: (y: number) =>
      send('handleScroll', {
        nativeEvent: {
          layoutMeasurement: { height: 300 },
          contentOffset: { y },
          contentSize: { height: 500 },
        },
      }),
    release: (y: number) => send('handleScrollEndDrag', { nativeEvent: { velocity: { y } } }),
  };
}

test.each([
  [70, 0],
  [71, 1],
])('a list that does not move closes by a drag of %p: %p times', (distance, times) => {
  const list = openList();
  list.touch(500);
  list.drag(500 - distance);
  expect(onClose).toHaveBeenCalledTimes(times);
});

test('a drag that moves the list closes nothing, a flick at its end does', () => {
  const list = openList();
  list.touch(500);
  list.scroll(200);
  list.drag(300);
  list.release(-3);
  expect(onClose).not.toHaveBeenCalled();

  list.touch(500);
  list.release(-1);
  expect(onClose).not.toHaveBeenCalled();
  list.touch(500);
  list.release(-1.1);
  expect(onClose).toHaveBeenCalledTimes(1);
});
