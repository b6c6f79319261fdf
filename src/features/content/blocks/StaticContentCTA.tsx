import { StyleSheet } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { BUTTON_MODES, BUTTON_TYPES } from '#/constants/content';
import { followLink } from '#/core/navigation/follow-link';
import { Button } from '#/ui/buttons/Button';
import { scale } from '#/ui/theme/sizes';
import { FLEX_POSITIONS_MAP, type FlexPosition } from '../flex-positions';

interface Props {
  name?: string;
  link?: string;
  type?: string;
  position?: FlexPosition;
  mode?: string;
}

const DEFAULT_LINK = '/casino';

export function StaticContentCTA({
  name,
  link,
  type = BUTTON_TYPES.PRIMARY,
  position = 'left',
  mode,
}: Props) {
  return (
    <Animated.View
      layout={LinearTransition.duration(100)}
      style={[styles.row, { alignItems: FLEX_POSITIONS_MAP[position] }]}
    >
      <Button
        color={type === BUTTON_TYPES.PRIMARY ? 'accent' : 'primary'}
        title={name}
        onPress={() => followLink(link || DEFAULT_LINK)}
        buttonStyle={mode === BUTTON_MODES.FULL && styles.wide}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: scale(10), marginBottom: scale(25) },
  wide: { width: '100%' },
});
