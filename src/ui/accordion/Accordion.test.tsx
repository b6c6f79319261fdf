import { fireEvent, render, screen } from '@testing-library/react';
import { Accordion } from './Accordion';

const sections = ['a', 'b', 'c'].map((name) => ({ header: `header ${name}`, content: `content ${name}` }));
const press = (...names: string[]) => {
  for (const name of names) fireEvent.click(screen.getByText(`header ${name}`));
};
const open = () =>
  screen
    .getAllByRole('button', { hidden: true })
    .map((header) => header.getAttribute('aria-expanded') === 'true');

test('several sections open independently, or one at a time', () => {
  const { unmount } = render(<Accordion sections={sections} />);
  press('a', 'c', 'a');
  expect(open()).toEqual([false, false, true]);
  unmount();

  render(<Accordion sections={sections} expandMultiple={false} />);
  press('a', 'c');
  expect(open()).toEqual([false, false, true]);
  press('c');
  expect(open()).toEqual([false, false, false]);
});

test('a caller that listens decides what is open', () => {
  const onToggle = jest.fn();
  const { rerender } = render(<Accordion sections={sections} activeSections={[1]} onToggle={onToggle} />);
  press('a', 'b');
  expect(onToggle.mock.calls).toEqual([
    [0, false],
    [1, true],
  ]);
  expect(open()).toEqual([false, true, false]);
  rerender(<Accordion sections={sections} activeSections={[0]} onToggle={onToggle} />);
  expect(open()).toEqual([true, false, false]);
});
