import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const OPTION_BUTTONS_LAYOUT = {
  DEFAULT_BUTTON_HEIGHT: Math.max(44, scale(46)),
  DEFAULT_BUTTONS_GAP: scale(6),
  DEFAULT_BUTTONS_PER_ROW: 2,
};

const { DEFAULT_BUTTON_HEIGHT, DEFAULT_BUTTONS_GAP, DEFAULT_BUTTONS_PER_ROW } = OPTION_BUTTONS_LAYOUT;

/** What a group of so many options takes, for those who reserve its place. */
export function getButtonGroupHeight(count: number): number {
  const rows = Math.ceil(count / DEFAULT_BUTTONS_PER_ROW);
  return rows && DEFAULT_BUTTON_HEIGHT * rows + DEFAULT_BUTTONS_GAP * (rows - 1);
}

interface Props {
  buttons: readonly string[];
  selectedIndex?: number | null;
  onPress: (index: number) => void;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
}

/** Options of which the player picks one; what is picked is for the caller to say. */
export const ButtonGroup = ({
  buttons,
  selectedIndex,
  onPress,
  textStyle,
  containerStyle,
  buttonContainerStyle,
}: Props) => (
  <View style={[styles.group, { minHeight: getButtonGroupHeight(buttons.length) }, containerStyle]}>
    {buttons.map((text, index) => {
      const isChosen = index === selectedIndex;
      return (
        <View key={text} style={[styles.box, buttonContainerStyle]}>
          <Touchable
            aria-pressed={isChosen}
            aria-selected={isChosen}
            onPress={() => onPress(index)}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <Text style={[styles.text, textStyle]}>{text}</Text>
          </Touchable>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_BUTTONS_GAP },
  // Two in a row with the gap between them; a last one alone takes the whole row.
  box: { flexGrow: 1, flexBasis: '40%', minHeight: DEFAULT_BUTTON_HEIGHT },
  option: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: scale(6),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderColor: AppColors.border,
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  chosen: { borderColor: AppColors.textPrimary },
  text: { textAlign: 'center', fontSize: scale(14), color: AppColors.textPrimary },
});
