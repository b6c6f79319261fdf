import { useRef } from 'react';
import type { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { SvgXml } from 'react-native-svg';
import { Timer } from '#/icons/pictures';
import { usePlayState } from '#/ui/layout/in-view';
import { scale } from '#/ui/theme/sizes';

const PAUSE = 400;
const TURN = 800;
const CYCLE = 4 * (PAUSE + TURN);

interface Props {
  size?: number;
  /** An SVG document in place of the clock. */
  icon?: string;
}

/** A clock that turns by a quarter, rests and goes on. */
export function AnimatedTimerIcon({ size = scale(24), icon = Timer }: Props) {
  const view = useRef<View>(null);
  const animationPlayState = usePlayState(view);
  return (
    <Animated.View
      ref={view}
      aria-hidden
      style={[styles.icon, { width: size, height: size, animationPlayState }]}
    >
      <SvgXml xml={icon} width={size} height={size} />
    </Animated.View>
  );
}

const rotate = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

const quarters = Object.fromEntries(
  [0, 1, 2, 3].flatMap((quarter) => {
    const start = quarter * (PAUSE + TURN);
    return [
      [percent(start), rotate(quarter * 90)],
      [percent(start + PAUSE), rotate(quarter * 90)],
      [percent(start + PAUSE + TURN), rotate((quarter + 1) * 90)],
    ];
  }),
);

function percent(time: number) {
  return `${(time / CYCLE) * 100}%`;
}

const styles = css.create({
  icon: {
    animationName: quarters,
    animationDuration: CYCLE,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
