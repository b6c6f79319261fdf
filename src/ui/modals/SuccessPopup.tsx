import { useEffect, useState } from 'react';
import { createOverlay, useOverlayHost } from '#/core/overlays/overlay-host';
import { nextTick } from '#/core/utils/timing';
import { SuccessAnimation } from './SuccessAnimation';

export const DEFAULT_SUCCESS_POPUP_DURATION = 3000;

export interface SuccessPopupOptions {
  successText?: string;
}

const overlay = createOverlay<{ show(options: SuccessPopupOptions): void }>();

/** Confirms a finished action for three seconds. */
export const SuccessPopup = {
  show(options: SuccessPopupOptions = {}) {
    nextTick(() => overlay.current()?.show(options));
  },
};

export function SuccessPopupHost() {
  const [popup, setPopup] = useState<{ options: SuccessPopupOptions; turn: number }>();
  useOverlayHost(overlay, {
    show: (options) => setPopup((last) => ({ options, turn: (last?.turn ?? 0) + 1 })),
  });

  useEffect(() => {
    if (!popup) return;
    const timer = setTimeout(() => setPopup(undefined), DEFAULT_SUCCESS_POPUP_DURATION);
    return () => clearTimeout(timer);
  }, [popup]);

  // Each turn starts the card anew, or a second message would come when it has already faded out.
  return popup && <SuccessAnimation key={popup.turn} {...popup.options} />;
}
