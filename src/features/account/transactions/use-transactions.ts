import { endOfDay, startOfDay } from 'date-fns';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { HistoryPage } from '#/api/back-office/funds';
import { type EventBusEvent, eventBus } from '#/core/events/event-bus';
import { usePagedRecords } from '#/core/hooks/use-paged-records';
import { inSeconds } from '#/core/utils/dates';
import { type DateRange, getDefaultRange } from '#/ui/inputs/date-range';

export const TRANSACTIONS_PER_PAGE = 50;

/** A request on its way, as a lazy query gives it. */
interface Asked<Answer> {
  unwrap(): Promise<Answer>;
  abort(): void;
}

export interface TransactionsOptions<Transaction> {
  ask: (page: Required<HistoryPage>) => Asked<(Transaction | undefined)[] | undefined>;
  /** Of histories that come in pages: when a record was made, in seconds. Others come whole. */
  timeOf?: (transaction: Transaction) => number;
  /** Begins the list anew. */
  refetchEvent?: EventBusEvent;
}

/** The player's history within a range of days: the last seven until they choose another. */
export function useTransactions<Transaction>({
  ask,
  timeOf,
  refetchEvent,
}: TransactionsOptions<Transaction>) {
  const [range, setRange] = useState(getDefaultRange);
  const isChosen = useRef(false);
  const running = useRef<Asked<unknown>>(undefined);

  const load = async (asked: DateRange, page: number, firstPage: readonly Transaction[]) => {
    // A request for the same that is still on its way would answer this one too, without what happened since.
    running.current?.abort();
    await running.current?.unwrap().catch(() => undefined);
    const request = ask({
      startDate: inSeconds(startOfDay(asked.from)),
      // Bets go on while the player scrolls. Up to the newest one that is shown, the pages stay as they were.
      endDate:
        timeOf && firstPage.length ? Math.max(...firstPage.map(timeOf)) : inSeconds(endOfDay(asked.to)),
      index: page * TRANSACTIONS_PER_PAGE,
      size: TRANSACTIONS_PER_PAGE,
    });
    running.current = request;
    return request.unwrap();
  };

  const { refresh, ...records } = usePagedRecords({
    query: range,
    load,
    pageSize: timeOf ? TRANSACTIONS_PER_PAGE : Number.POSITIVE_INFINITY,
  });

  const reload = () => {
    const today = getDefaultRange();
    // The screen may have been open at midnight.
    if (!isChosen.current && today.to > range.to) setRange(today);
    else refresh();
  };

  const onEvent = useEffectEvent(reload);
  useEffect(() => (refetchEvent ? eventBus.on(refetchEvent, onEvent) : undefined), [refetchEvent]);

  return {
    ...records,
    range,
    reload,
    changeRange: (chosen: DateRange) => {
      isChosen.current = true;
      setRange(chosen);
    },
  };
}
