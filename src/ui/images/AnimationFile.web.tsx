import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationFileProps } from './animation-file-props';

/** The player is large and such pictures are few, so it comes with the first of them. */
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

export function AnimationFile({ uri, resizeMode, onError, style }: AnimationFileProps) {
  const frame = useRef<View>(null);

  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;
    loadPlayer()
      .then(({ default: lottie }) => {
        const container = frame.current as unknown as HTMLElement | null;
        if (isGone || !container) return;
        const animation = lottie.loadAnimation({
          container,
          path: uri,
          loop: true,
          rendererSettings: {
            preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
          },
        });
        animation.addEventListener('data_failed', () => fail());
        stop = () => animation.destroy();
      })
      .catch(() => fail());
    return () => {
      isGone = true;
      stop?.();
    };
  }, [uri, resizeMode]);

  return <View ref={frame} style={style} />;
}
