import { Keyframe } from 'react-native-reanimated';
import type { unfold as unfoldOnPhone } from './unfolding';

// Without it a height cannot grow to whatever the content takes.
document.documentElement.style.setProperty('interpolate-size', 'allow-keywords');

/** The browser squashes the texts in what it resizes. There the content grows, and what is around it follows. */
export const unfold: typeof unfoldOnPhone = ({ entering }) => ({
  entering: new Keyframe({ 0: { height: 0, opacity: 0 }, 100: { height: 'auto', opacity: 1 } }).duration(
    entering.getDuration(),
  ),
});
