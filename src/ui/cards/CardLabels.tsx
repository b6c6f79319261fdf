import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { CARD_TEMPLATE_SIZES as SIZES } from './card-settings';

interface CardLabelProps {
  text: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** What kind of card this is, in its upper left corner. */
export const CardLabel = ({ text, textColor = SIZES.LABEL_COLOR, style }: CardLabelProps) => (
  <View style={[styles.label, style]}>
    <Text numberOfLines={1} style={[styles.labelText, { color: textColor }]}>
      {text}
    </Text>
  </View>
);

export interface CardBottomLabelProps {
  text: ReactNode;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A pill such as the time that is left. */
export const CardBottomLabel = ({ text, icon, style }: CardBottomLabelProps) => (
  <View style={[styles.pill, style]}>
    {icon}
    <Text style={styles.pillText}>{text}</Text>
  </View>
);

export interface CardInfoButtonProps {
  onPress?: () => void;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const CardInfoButton = ({
  onPress,
  iconColor = SIZES.ICON_COLOR,
  style,
  testID,
}: CardInfoButtonProps) => (
  <Touchable
    accessibilityLabel={translate('generic.readMore')}
    hitSlop={12}
    onPress={onPress}
    style={[styles.info, style]}
    testID={testID}
  >
    <BrandIcon name="Info" color={iconColor} size={scale(24)} />
  </Touchable>
);

const styles = StyleSheet.create({
  label: {
    maxWidth: scale(250),
    paddingHorizontal: scale(10),
    paddingVertical: scale(5),
    borderBottomRightRadius: DEFAULT_BORDER_RADIUS,
  },
  labelText: { fontSize: SIZES.CARD_TOP_FONT_SIZE, fontWeight: '700' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
    paddingHorizontal: scale(8),
    paddingVertical: scale(4),
    borderRadius: SIZES.BOTTOM_LABEL_BORDER_RADIUS,
    backgroundColor: SIZES.BOTTOM_LABEL_BACKGROUND_COLOR,
  },
  pillText: {
    fontSize: SIZES.CARD_TOP_FONT_SIZE - scale(3),
    fontWeight: '700',
    textAlign: 'center',
    color: SIZES.BOTTOM_LABEL_TEXT_COLOR,
  },
  info: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: scale(3),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
});
