import type { ComponentType } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCheckCashierAvailability } from '#/api/player/use-cashier';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { RootNavigation } from '#/core/navigation/root-navigation';

interface Options {
  mode?: CashierMode;
  /** Of the frame in which a control that is out of use is drawn. */
  style?: StyleProp<ViewStyle>;
}

const explain = () => RootNavigation.navigate('CashierUnavailableModal');

/** Dims a way to the cashier while the player cannot use it; a touch then tells why. */
export const withDpWdAvailabilityCheck = <Props extends object>(
  Control: ComponentType<Props>,
  { mode = CASHIER_MODE.DEPOSIT, style }: Options = {},
) =>
  function CheckedControl(props: Props) {
    const { isCashierDisabled, isDepositDisabled } = useCheckCashierAvailability({ refetch: false });
    const isUsable = !isCashierDisabled && !(mode === CASHIER_MODE.DEPOSIT && isDepositDisabled);
    if (isUsable) return <Control {...props} />;
    return (
      // A finger opens the notice as it comes down; a screen reader only presses.
      <Pressable
        accessibilityRole="button"
        onPressIn={explain}
        onPress={explain}
        style={[styles.dimmed, style]}
      >
        <View pointerEvents="none">
          <Control {...props} />
        </View>
      </Pressable>
    );
  };

const styles = StyleSheet.create({ dimmed: { opacity: 0.6 } });
