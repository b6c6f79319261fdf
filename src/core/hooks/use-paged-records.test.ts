import { act, renderHook } from '@testing-library/react';
import { usePagedRecords } from './use-paged-records';

interface Question {
  query: string;
  page: number;
  answer: (items: string[]) => Promise<void>;
  fail: () => Promise<void>;
}

function openList(query: string) {
  const questions: Question[] = [];
  const load = (asked: string, page: number) =>
    new Promise<string[]>((resolve, reject) =>
      questions.push({
        query: asked,
        page,
        answer: (items) => act(async () => resolve(items)),
        fail: () => act(async () => reject(new Error('offline'))),
      }),
    );
  const hook = renderHook((props) => usePagedRecords({ ...props, load, pageSize: 2 }), {
    initialProps: { query },
  });
  const last = () => questions.at(-1)!;
  return { ...hook, questions, last, more: () => act(async () => void hook.result.current.loadMore()) };
}

test('pages follow each other; one that failed is asked for again, and a short one is the last', async () => {
  const { result, questions, last, more } = openList('bets');
  await more();
  expect(questions).toHaveLength(1);
  await last().answer(['a', 'b']);
  await more();
  await last().fail();
  expect(result.current).toMatchObject({ items: ['a', 'b'], isLoading: false, hasFailed: true });
  await more();
  await last().answer(['c']);
  await more();
  expect(questions.map(({ page }) => page)).toEqual([0, 1, 1]);
  expect(result.current.items).toEqual(['a', 'b', 'c']);
});

test('a late page of the list before, or of before a refresh, is dropped', async () => {
  const { result, questions, last, rerender } = openList('bets');
  await last().answer(['a', 'b']);
  await act(async () => void result.current.loadMore());
  rerender({ query: 'payments' });
  expect(result.current).toMatchObject({ items: [], isLoading: true });
  await questions[1]!.answer(['late']);
  await act(async () => result.current.refresh());
  await questions[2]!.answer(['late too']);
  expect(result.current.items).toEqual([]);
  await last().answer(['p']);
  expect(result.current.items).toEqual(['p']);
  expect(questions.map(({ query }) => query)).toEqual(['bets', 'bets', 'payments', 'payments']);
});
