import { act, renderHook } from '@testing-library/react';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { useTransactions } from './use-transactions';

interface Payment {
  id: number;
  time: number;
}

/** A back office that answers when it is told to, with what it knew when it was asked. */
function openHistory(start: Date) {
  jest.useFakeTimers({ now: start });
  const known: Payment[] = [];
  const asked: { index: number; endDate: number }[] = [];
  const answers: (() => void)[] = [];

  const ask = ({
    index,
    size,
    startDate,
    endDate,
  }: Record<'index' | 'size' | 'startDate' | 'endDate', number>) => {
    asked.push({ index, endDate });
    const page = known
      .filter(({ time }) => time >= startDate && time <= endDate)
      .sort((one, other) => other.time - one.time || other.id - one.id)
      .slice(index, index + size);
    let abort = () => {};
    const answer = new Promise<Payment[]>((resolve, reject) => {
      answers.push(() => resolve(page));
      abort = () => reject(new Error('aborted'));
    });
    return { unwrap: () => answer, abort: () => abort() };
  };
  const timeOf = ({ time }: Payment) => time;
  const pay = (count: number) => {
    for (let payment = 0; payment < count; payment++) {
      jest.advanceTimersByTime(1000);
      known.push({ id: known.length, time: Math.floor(Date.now() / 1000) });
    }
  };
  const settle = (step: () => void) =>
    act(async () => {
      step();
      await jest.advanceTimersByTimeAsync(0);
    });
  const open = async () => {
    const { result } = renderHook(() =>
      useTransactions({ ask, timeOf, refetchEvent: EventBusEvents.depositSuccess }),
    );
    await settle(() => {});
    return result;
  };
  const answer = (question = answers.length - 1) => settle(() => answers[question]?.());
  const shown = (history: Awaited<ReturnType<typeof open>>) => history.current.items.map(({ id }) => id);
  return { asked, pay, open, settle, answer, shown };
}

const evening = new Date(2026, 5, 10, 23, 50);
const downFrom = (last: number) => Array.from({ length: last + 1 }, (_, index) => last - index);

test('bets made while the player scrolls neither double nor hide older ones', async () => {
  const { asked, pay, open, settle, answer, shown } = openHistory(evening);
  pay(120);
  const history = await open();
  await answer();
  pay(3);
  await settle(() => history.current.loadMore());
  await answer();
  await settle(() => history.current.loadMore());
  await answer();
  expect(shown(history)).toEqual(downFrom(119));
  await settle(() => history.current.loadMore());
  expect(asked.map(({ index }) => index)).toEqual([0, 50, 100]);
});

test('a deposit shows at once, also during the first load and after midnight', async () => {
  const { pay, open, settle, answer, shown } = openHistory(evening);
  pay(1);
  const history = await open();
  pay(1);
  await settle(() => eventBus.emit(EventBusEvents.depositSuccess));
  await answer(0);
  await answer();
  expect(shown(history)).toEqual([1, 0]);

  jest.advanceTimersByTime(20 * 60 * 1000);
  pay(1);
  await settle(() => eventBus.emit(EventBusEvents.depositSuccess));
  await answer();
  expect(shown(history)).toEqual([2, 1, 0]);
});
