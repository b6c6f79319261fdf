import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { AmountOption } from './AmountOption';
import { useOptIn } from './use-opt-in';
import { useThrillTech } from './use-thrill-tech';

interface Props {
  /** Who asks, for the log. */
  name: string;
  selected: number | undefined;
  onSelect: (value: number) => void;
  onDone: () => void;
  /** Of the frame around the two buttons. */
  buttonsStyle?: StyleProp<ViewStyle>;
}

/** The stakes, and the buttons to take part with one, to change it or to leave. */
export function StakeChoice({ name, selected, onSelect, onDone, buttonsStyle }: Props) {
  const { contributionItems, contributionValue, isOptedIn, isConnected } = useThrillTech();
  const { isSending, join, leave } = useOptIn({ name, onDone });
  return (
    <View style={styles.choice}>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {contributionItems?.map((option) => (
          <AmountOption
            key={option.value}
            option={option}
            isSelected={option.value === selected}
            isCurrentContribution={isOptedIn && option.value === contributionValue}
            onPress={() => onSelect(option.value)}
          />
        ))}
      </View>
      <View style={buttonsStyle}>
        <Button
          color="accent"
          title={isOptedIn ? translate('thrillTech.changeAmount') : translate('thrillTech.optIn')}
          disabled={!isConnected}
          disabledStyle={styles.disabled}
          loading={isSending}
          onPress={() => join(selected)}
        />
        {isOptedIn && isConnected && (
          <Touchable onPress={leave} style={styles.leave}>
            <Text style={styles.leaveLabel}>{translate('thrillTech.optOut')}</Text>
            <BrandIcon name="Chevron-Right" size={scale(16)} color={AppColors.white} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { alignSelf: 'stretch', gap: scale(7) },
  options: { gap: scale(7) },
  disabled: { backgroundColor: alpha(AppColors.white, 0.1) },
  leave: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(4),
    minHeight: 44,
  },
  leaveLabel: { flexShrink: 1, fontSize: scale(13), fontWeight: '600', color: AppColors.white },
});
