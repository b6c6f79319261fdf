import { render } from '@testing-library/react';
import { getLogger } from '#/core/logger/logger';
import { ContentBoundary } from './ContentBoundary';

function Card({ title }: { title: unknown }) {
  return <p>{(title as string).toUpperCase()}</p>;
}

test('a card that breaks costs only itself, and its place can be taken by another', () => {
  const logged = jest.spyOn(getLogger(), 'error').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const list = (...titles: unknown[]) =>
    titles.map((title, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: as in a list that recycles its views.
      <ContentBoundary key={place} name={`card ${title}`}>
        <Card title={title} />
      </ContentBoundary>
    ));
  const { container, rerender } = render(list('one', 2, 'three'));
  expect(container.textContent).toBe('ONETHREE');
  expect(logged).toHaveBeenCalledTimes(1);

  rerender(list('one', 'two', 'three'));
  expect(container.textContent).toBe('ONETWOTHREE');
});
