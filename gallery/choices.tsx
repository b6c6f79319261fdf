import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DropdownPanel } from '#/ui/accordion/DropdownPanel';
import { CheckBox } from '#/ui/inputs/CheckBox';
import { OptionsList, OptionsListVariant } from '#/ui/inputs/OptionsList';
import { DetailCard } from '#/ui/layout/DetailRows';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Choices, panels and details';
export const group = 'Controls';
export const caption = 'Switches, check boxes, options and rows of details';

const industries = [
  'Agriculture, forestry and fishing',
  'Health care',
  'Professional, scientific and technical activities',
];

const details = [
  { label: 'Amount', value: '€125.00' },
  { label: 'Method', value: 'Bank transfer to the account that ends in 4711' },
  { label: 'Date', value: '17.05.2026 14:03' },
];

export function Example() {
  const [industry, setIndustry] = useState(industries[1]);
  const [isExposed, setIsExposed] = useState(false);
  const option = (name: string, checked: boolean, choose: () => void) => ({
    title: name,
    checked,
    onPress: choose,
  });
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <OptionsList
        options={industries.map((name) => option(name, name === industry, () => setIndustry(name)))}
      />
      <OptionsList
        variant={OptionsListVariant.Horizontal}
        options={[
          option('Yes', isExposed, () => setIsExposed(true)),
          option('No', !isExposed, () => setIsExposed(false)),
        ]}
      />
      <CheckBox
        label="I hold or held an important public office, or somebody close to me does"
        checked={isExposed}
        onChange={setIsExposed}
      />
      <DropdownPanel title="Why do we ask?" expanded>
        <Text style={styles.text}>The regulator wants us to know where your money comes from.</Text>
      </DropdownPanel>
      <DropdownPanel title="How long do we keep your answers?">
        <Text style={styles.text}>Five years after you have closed your account.</Text>
      </DropdownPanel>
      <DropdownPanel type="buttons" title="A second employer">
        <Text style={styles.text}>The fields for it</Text>
      </DropdownPanel>
      <DetailCard details={details} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { gap: scale(20), padding: DEFAULT_HORIZONTAL_PADDING },
  text: { fontSize: scale(13), lineHeight: scale(19), color: AppColors.textPrimary },
});
