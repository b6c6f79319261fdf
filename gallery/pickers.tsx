import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { voidFn } from '#/core/utils/timing';
import { FormPicker } from '#/ui/inputs/FormPicker';
import { FormPickerWithSearch } from '#/ui/inputs/FormPickerWithSearch';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

export const title = 'Pickers';
export const group = 'Controls';
export const caption = 'Short lists of the system, long ones with a search';

const periods = ['Day', 'Week', 'Month'].map((label) => ({ label, value: label.toLowerCase() }));
const countries = [
  'Canada',
  'Estonia',
  'Finland',
  'India',
  'New Zealand',
  'Norway',
  'South Georgia and the South Sandwich Islands in the far south of the Atlantic Ocean',
].map((label) => ({ label, value: label }));

export function Example() {
  const [period, setPeriod] = useState('');
  const [country, setCountry] = useState('');
  const search = { items: countries, onSelect: setCountry, onClose: voidFn };

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <FormPicker testID="period" label="Period" items={periods} value={period} onValueChange={setPeriod} />
      <FormPicker label="" accessibilityLabel="Period" items={periods} value="week" />
      <FormPicker label="Period" items={periods} value="month" isValidating />
      <FormPicker label="Period" items={periods} helperText="Choose a period" />
      <FormPicker label="Period" items={periods} value="day" enabled={false} />

      <FormPickerWithSearch {...search} testID="country" placeholder="Country" value={country} />
      <FormPickerWithSearch {...search} placeholder="Country" value={countries[6]?.value} isValidating />
      <FormPickerWithSearch
        {...search}
        placeholder="Country"
        helperText="Choose the country that you live in"
      />
      <FormPickerWithSearch {...search} placeholder="Country" value="Canada" disabled />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(6) },
});
