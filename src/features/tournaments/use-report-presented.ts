import { useRef } from 'react';
import type { Tournament } from '#/api/platform-layer/gamification-records';
import type { ElementsCategory } from '#/constants/tracking';
import { dispatchTrackingSiteEventElementPresented } from '#/tracking/dispatchers/site-events';

/** Reports that a tournament was put before the player: each once for as long as the view is there. */
export function useReportPresented(elementId: string, source: ElementsCategory) {
  const reported = useRef(new Set<Tournament['id']>());
  return ({ id, name }: Tournament) => {
    if (reported.current.has(id)) return;
    reported.current.add(id);
    const meta = { tournamentId: id, tournamentName: name, elementId, source };
    dispatchTrackingSiteEventElementPresented({ meta });
  };
}
