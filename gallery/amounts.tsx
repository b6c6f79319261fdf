import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AmountStepper } from '#/ui/inputs/AmountStepper';
import { PredefinedAmounts } from '#/ui/inputs/PredefinedAmounts';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

export const title = 'Amounts';
export const group = 'Controls';
export const caption = 'Money in steps or at one press';

const presets = [20, 50, 100, 250];
const toText = (amount: number) => `€${amount}`;

export function Example() {
  const [amount, setAmount] = useState(50);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <AmountStepper
        testID="amount"
        value={toText(amount)}
        onChangeText={(text) => setAmount(Number(text.replace(/\D/g, '')))}
        onDecrease={() => setAmount(Math.max(amount - 10, 0))}
        onIncrease={() => setAmount(amount + 10)}
        errorText={amount < 10 ? 'The smallest deposit is €10' : ''}
      />
      <PredefinedAmounts
        amounts={presets.map(toText)}
        selected={toText(amount)}
        onPress={(index) => setAmount(presets[index] ?? 0)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { gap: scale(12), padding: DEFAULT_HORIZONTAL_PADDING },
});
