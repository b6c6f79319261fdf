import { useState } from 'react';
import type { Tournament } from '#/api/platform-layer/gamification-records';
import { hasStarted } from './rules';

/** Whether the tournament runs; `start` is for the countdown that ends before the player's eyes. */
export function useHasStarted(tournament: Tournament) {
  const [now, setNow] = useState(Date.now);
  // The countdown drops its last part of a second.
  const start = () => setNow(Math.max(Date.now(), Date.parse(tournament.startsAt ?? '') || 0));
  return { isStarted: hasStarted(tournament, now), start };
}
