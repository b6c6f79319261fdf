import MaskedView from '@react-native-masked-view/masked-view';
import { Text } from '#/ui/theme/Text';
import type { GradientTextProps } from './gradient-text-props';
import { LinearGradient } from './LinearGradient';

export function GradientText({ colors, style, ...props }: GradientTextProps) {
  return (
    <MaskedView maskElement={<Text {...props} style={style} />}>
      <LinearGradient {...(colors && { colors })}>
        {/* Gives the gradient the size of the text. */}
        <Text {...props} style={[style, { opacity: 0 }]} />
      </LinearGradient>
    </MaskedView>
  );
}
