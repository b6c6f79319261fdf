import { useEffect } from 'react';
import { dispatchTrackingUiModal } from './dispatchers/modals';
import type { Meta } from './records';

/** Reports when the modal that calls it opens and closes; without a label there is nothing to report. */
export function useEventManagerOpenCloseModalEvents(label: string | undefined, meta: Meta = {}): void {
  // Callers pass a fresh record with every drawing.
  const content = JSON.stringify(meta);
  useEffect(() => {
    if (!label) return;
    const told: Meta = JSON.parse(content);
    dispatchTrackingUiModal(label, 'Open', told);
    return () => dispatchTrackingUiModal(label, 'Close', told);
  }, [label, content]);
}
