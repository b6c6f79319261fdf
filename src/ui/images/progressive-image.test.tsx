import { act, fireEvent, render, screen } from '@testing-library/react';
import { tryFailedAgain } from '#/core/try-again';
import { ProgressiveImage } from './ProgressiveImage';

const pictureOf = (name: string, kind = 'png') => (
  <ProgressiveImage testID="picture" source={{ uri: `https://pictures/${name}.${kind}` }} width={100} />
);
const load = (naturalWidth: number, naturalHeight: number) => {
  const image = screen.getByTestId('picture');
  Object.assign(
    Object.defineProperties(image, {
      naturalWidth: { value: naturalWidth },
      naturalHeight: { value: naturalHeight },
      animate: { value: () => {} },
    }),
  );
  fireEvent.load(image);
};
const getHeight = () => screen.getByTestId('picture').parentElement?.style.height;

test('a recycled place takes the proportions of its new picture, and nothing of the last one stays in sight', () => {
  const { rerender } = render(pictureOf('wide'));
  load(200, 100);
  expect(getHeight()).toBe('50px');

  const last = screen.getByTestId('picture');
  rerender(pictureOf('tall'));
  expect(screen.getByTestId('picture')).not.toBe(last);
  load(100, 200);
  expect(getHeight()).toBe('200px');
});

test('a picture that could not be loaded is asked for again when it is worth another try', () => {
  render(pictureOf('lost'));
  const getAddress = () => screen.getByTestId('picture').getAttribute('src');
  const address = getAddress();
  fireEvent.error(screen.getByTestId('picture'));
  expect(getAddress()).not.toBe(address);
  act(tryFailedAgain);
  expect(getAddress()).toBe(address);
});

test('an animated picture takes its missing side from itself, too', () => {
  render(pictureOf('dance', 'gif'));
  load(200, 100);
  expect(getHeight()).toBe('50px');
});
