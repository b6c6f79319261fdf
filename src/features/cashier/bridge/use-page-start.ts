import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CashierError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useAppSelector } from '#/core/store/hooks';
import { getState, type RootState } from '#/core/store/store';
import { type PageRef, sendPostMessageToExternalWebView } from '#/ui/outside-pages/page-messages';
import { type CashierInitParams, describeParams } from './init-params';
import { MobileAppCashierEvents } from './messages';

/** How long a cashier may take to come. */
export const PATIENCE = 20_000;

interface Options {
  page: PageRef;
  /** What the log calls the page. */
  name: string;
  /** Nothing while something that the page needs is unknown. */
  getParams(state: RootState): CashierInitParams | undefined;
  onStart?(params: CashierInitParams): void;
  onTimeout?(): void;
}

/**
 * Gives the page its parameters, as they are at that moment, as soon as both sides are ready, and again each time
 * that the page comes anew.
 */
export function usePageStart({ page, name, getParams, onStart, onTimeout }: Options) {
  const configReady = useAppSelector((state) => Boolean(getParams(state)));
  const [timesReady, setTimesReady] = useState(0);

  const start = useEffectEvent(() => {
    const params = getParams(getState());
    if (!params) return;
    onStart?.(params);
    sendPostMessageToExternalWebView(page, MobileAppCashierEvents.MAInitialize, { params });
  });
  const giveUp = useEffectEvent(() => {
    const params = getParams(getState());
    getLogger().error(new CashierError(`Cannot load the ${name} for a long time`), {
      configReady,
      cashierReady: timesReady > 0,
      params: params && describeParams(params),
    });
    onTimeout?.();
  });

  /** A page starts once: what it needs may be unknown again for a moment, also while the player pays. */
  const started = useRef(0);
  useEffect(() => {
    if (timesReady > 0 && started.current === timesReady) return;
    if (configReady && timesReady > 0) {
      started.current = timesReady;
      start();
      return;
    }
    const watchdog = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(watchdog);
  }, [configReady, timesReady]);

  return { isPageReady: timesReady > 0, onPageReady: () => setTimesReady((times) => times + 1) };
}
