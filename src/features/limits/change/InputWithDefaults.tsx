import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type LimitPeriod, LimitTypes } from '#/constants/limits';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { formatWholeAmount, readWholeAmount } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { formStyles } from '#/ui/forms/form-styles';
import { ButtonGroup } from '#/ui/inputs/ButtonGroup';
import { FIELD_FONT_SIZE, FIELD_INSET } from '#/ui/inputs/FieldBox';
import { FormInput } from '#/ui/inputs/FormInput';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { checkAmount, checkCount } from '../model/entry-checks';
import { getGameplayEntryText } from '../model/limit-amounts';
import type { LimitEntry } from './use-limit-entry';
import { ZeroLimitNotice } from './ZeroLimitNotice';

/** The field for a limit with the operator's suggestions below it: money, or a count of hours, days or weeks. */
export function InputWithDefaults({ type, period, amount, error, allowZero, presets, onChange }: LimitEntry) {
  const symbol = useUserCurrencySymbol();
  const [selected, setSelected] = useState<number>();
  const isTime = type === LimitTypes.GAMEPLAY;

  const edit = (text: string) => {
    setSelected(undefined);
    if (isTime) {
      onChange(text, checkCount(text, period, allowZero));
    } else {
      const digits = readWholeAmount(text, symbol);
      onChange(digits.replace(/^0+(?=\d)/, ''), checkAmount(digits, allowZero));
    }
  };

  const pick = (index: number) => {
    Keyboard.dismiss();
    const preset = String(presets[index]);
    // Pressed again, it is taken back.
    const isTaken = amount !== preset;
    setSelected(isTaken ? index : undefined);
    onChange(isTaken ? preset : '');
  };

  return (
    <View style={styles.column}>
      {allowZero && isZeroEntry(amount) && <ZeroLimitNotice />}
      <FormInput
        testID="LimitInput"
        label={translate(isTime ? 'labels.gameplayLimitPlaceholder' : 'labels.amount')}
        keyboardType="number-pad"
        value={isTime ? amount : formatWholeAmount(amount, symbol)}
        error={Boolean(error)}
        helperText={error}
        onChangeText={edit}
        right={isTime && <Text style={styles.unit}>{getUnitText(period, amount)}</Text>}
        containerStyle={formStyles.field}
      />
      <ButtonGroup
        buttons={presets.map((preset) =>
          isTime ? getGameplayEntryText(period, preset) : formatWholeAmount(String(preset), symbol),
        )}
        selectedIndex={amount ? selected : undefined}
        onPress={pick}
      />
    </View>
  );
}

/** "hours" for 2, "hour" for 1. */
const getUnitText = (period: LimitPeriod, count: string) =>
  getGameplayEntryText(period, Number.parseInt(count, 10) || 0)
    .replace(/\d+/, '')
    .trim();

export const isZeroEntry = (amount: string) => /^0+$/.test(amount);

const styles = StyleSheet.create({
  column: { gap: scale(8) },
  unit: { paddingRight: FIELD_INSET, fontSize: FIELD_FONT_SIZE, color: AppColors.textPrimary },
});
