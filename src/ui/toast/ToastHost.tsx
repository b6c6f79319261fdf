import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOverlayHost } from '#/core/overlays/overlay-host';
import { DEFAULT_TOAST_DURATION, type ToastOptions, toastOverlay } from '#/core/toast';
import { handleNumericValue } from '#/core/utils/numbers';
import { Announced } from './Announced';
import { ToastDisplay } from './ToastDisplay';

/** Shows the notices raised through `Toast` while it is the host mounted last. */
export function ToastHost({ inset }: { inset?: number }) {
  const { top } = useSafeAreaInsets();
  const [notice, setNotice] = useState<ToastOptions>();

  const hide = () => {
    setNotice(undefined);
    notice?.onClose?.();
  };

  useOverlayHost(toastOverlay, {
    show(options) {
      if (!options.title && !options.message) return;
      const duration = handleNumericValue(options.duration ?? DEFAULT_TOAST_DURATION);
      setNotice(duration === 0 ? undefined : { ...options, duration });
    },
    hide,
  });

  const hideByItself = useEffectEvent(hide);
  useEffect(() => {
    const duration = Number(notice?.duration);
    if (!(duration > 0)) return;
    const timer = setTimeout(() => hideByItself(), duration);
    return () => clearTimeout(timer);
  }, [notice]);

  const { duration, delay, onClose, ...shown } = notice ?? {};
  return (
    <Announced notice={notice}>
      {notice && (
        <ToastDisplay
          {...shown}
          inset={inset ?? top}
          dismissToast={hide}
          displayCloseBtn={Boolean(onClose)}
        />
      )}
    </Announced>
  );
}
