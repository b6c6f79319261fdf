import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { BrandIcon } from '#/icons/BrandIcon';
import { ButtonGroup } from '#/ui/inputs/ButtonGroup';
import { ControlledTooltip } from '#/ui/inputs/ControlledTooltip';
import { FormInput } from '#/ui/inputs/FormInput';
import { FormSwitch } from '#/ui/inputs/FormSwitch';
import { withTooltipAndIcon } from '#/ui/inputs/with-tooltip-and-icon';
import { withVisibilityToggler } from '#/ui/inputs/with-visibility-toggler';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Form fields';
export const group = 'Controls';
export const caption = 'Texts, numbers and passwords, with errors and hints';

const PasswordInput = withVisibilityToggler(FormInput);
const ExplainedInput = withTooltipAndIcon(FormInput);

const presets = ['€50', '€100', '€250', 'The most that your level allows'];

export function Example() {
  const [texts, setTexts] = useState({ email: '', password: 'correct horse', city: 'Port Hope', phone: '' });
  const [isOn, setIsOn] = useState(true);
  const [preset, setPreset] = useState<number | null>(1);
  const password = useRef<TextInput>(null);
  const bind = (name: keyof typeof texts) => ({
    value: texts[name],
    onChangeText: (text: string) => setTexts({ ...texts, [name]: text }),
  });

  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <FormInput
        {...bind('email')}
        testID="email"
        label="E-mail"
        placeholder="name@example.com"
        autoComplete="email"
        keyboardType="email-address"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => password.current?.focus()}
      />
      <PasswordInput {...bind('password')} ref={password} testID="password" label="Password" />
      <View style={styles.row}>
        <FormInput {...bind('city')} label="City" isValidating />
        <FormInput value="K1A" label="Postal code" error helperText="Six characters, such as K1A 0B1" />
      </View>
      <FormInput value="Ada Lovelace" label="Name as it stands in your passport" editable={false} />
      <FormInput
        {...bind('phone')}
        label="A telephone number under which we can reach you during the day"
        error
        helperText="This number is already used by another account. Log in to that account or give another number."
      />
      <ExplainedInput label="Tax number" value="" tooltipContent={taxNumber} />

      <FormSwitch title="News by e-mail" value={isOn} onChange={setIsOn} containerStyle={styles.panel} />
      <FormSwitch
        title="I confirm that I am fit to play and not under the influence of alcohol"
        description="We ask this at every login, as the regulator of your province requires."
        value={false}
        helperText="Please confirm to continue"
        containerStyle={styles.panel}
      />
      <FormSwitch title="Codes by SMS" value loading containerStyle={styles.panel} />
      <FormSwitch title="Codes by app" value={false} disabled containerStyle={styles.panel} />

      <View style={styles.heading}>
        <Text style={styles.text}>Daily deposit limit</Text>
        <ControlledTooltip
          accessibilityLabel="What is a deposit limit?"
          popover={
            <Text style={styles.popover}>The most that you can deposit from midnight to midnight.</Text>
          }
        >
          <BrandIcon name="Info" size={scale(20)} />
        </ControlledTooltip>
      </View>
      <ButtonGroup buttons={presets} selectedIndex={preset} onPress={setPreset} />
      <ButtonGroup buttons={threeTitles} selectedIndex={null} onPress={setPreset} />
    </ScrollView>
  );
}

const taxNumber = {
  DEFAULT:
    'You find it on your last tax assessment, at the top right. We need it only if a single win is above the limit that your country sets.',
};
const threeTitles = ['Mr', 'Ms', 'Other'];

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(6) },
  row: { flexDirection: 'row', gap: scale(10) },
  panel: {
    marginBottom: scale(4),
    paddingHorizontal: scale(15),
    borderRadius: scale(4),
    backgroundColor: AppColors.inputBackground,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 44 },
  text: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  popover: { fontSize: scale(12), lineHeight: scale(17), textAlign: 'center', color: AppColors.white },
});
