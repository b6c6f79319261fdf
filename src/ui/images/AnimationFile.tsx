import LottieView from 'lottie-react-native';
import type { AnimationFileProps } from './animation-file-props';

export const AnimationFile = ({ uri, onError, ...props }: AnimationFileProps) => (
  <LottieView {...props} source={{ uri }} autoPlay loop onAnimationFailure={onError} />
);
