import { useEffect, useState } from 'react';
import type { Tournament } from '#/api/platform-layer/gamification-records';
import { hasStarted } from './rules';

/** Whether the tournament runs; `start` is for the countdown that ends before the player's eyes. */
export function useHasStarted(tournament: Tournament) {
  const [now, setNow] = useState(Date.now);
  // The operator may move the beginning.
  useEffect(() => setNow(Date.now()), [tournament.startsAt]);
  const start = () => setNow(Date.parse(tournament.startsAt ?? ''));
  return { isStarted: hasStarted(tournament, now), start };
}
