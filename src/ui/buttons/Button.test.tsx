import { fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { Button } from './Button';

const text = 'Only text';

test('a button shows its element, else its title, else its text; without any of them there is none', () => {
  const { container } = render(<Button onPress={jest.fn()} />);
  expect(container.innerHTML).toBe('');

  render(
    <>
      <Button title="Hidden">
        <View testID="element" />
      </Button>
      <Button title="Title">{text}</Button>
      <Button>{text}</Button>
    </>,
  );
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['', 'Title', text]);
  expect(screen.getByTestId('element')).toBeTruthy();
});

test.each([
  ['ready', {}, 1, 'false', null],
  ['loading', { loading: true }, 0, 'true', null],
  ['disabled', { disabled: true }, 0, 'false', 'true'],
  ['both', { loading: true, disabled: true }, 0, 'true', 'true'],
])('a button that is %s', (_, state, presses, busy, disabled) => {
  const onPress = jest.fn();
  render(<Button title="Deposit" onPress={onPress} {...state} />);
  const button = screen.getByRole('button', { name: 'Deposit' });
  fireEvent.click(button);
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect([button.getAttribute('aria-busy'), button.getAttribute('aria-disabled')]).toEqual([busy, disabled]);
});

test('of presses that arrive together only the first counts, until what it has begun is over', async () => {
  let end = () => {};
  const pay = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        end = resolve;
      }),
  );
  const add = jest.fn();
  render(
    <>
      <Button title="Pay" onPress={pay} />
      <Button title="More" onPress={add} />
    </>,
  );
  const press = (name: string) => screen.getByRole('button', { name }).click();
  for (const name of ['Pay', 'Pay', 'More', 'More']) press(name);
  expect([pay, add].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);

  end();
  await Promise.resolve();
  press('Pay');
  expect(pay).toHaveBeenCalledTimes(2);
});
