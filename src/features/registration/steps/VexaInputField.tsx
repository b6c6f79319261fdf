import { type ComponentType, useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import type { RegistrationField } from '#/api/platform-layer/registration';
import type { FieldType } from '#/constants/app-enums';
import { lookup } from '#/constants/table';
import { AppError } from '#/core/errors/app-error';
import { errorText } from '#/core/forms/error-text';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { getLogger } from '#/core/logger/logger';
import { useSignalValue } from '#/core/signals';
import { VexaBooleanField, VexaSelectField, VexaSwitchField } from '../fields/choice-fields';
import type { VexaFieldProps } from '../fields/field-props';
import { VexaDateField, VexaPatternField } from '../fields/masked-fields';
import { VexaIntegerField, VexaPasswordField, VexaTextAreaField, VexaTextField } from '../fields/text-fields';
import { VexaPhoneNumberField } from '../fields/VexaPhoneNumberField';
import { changeValue } from '../form/change-value';
import { useRegistrationForm } from '../form/registration-form';
import { validateField } from '../form/validate-field';
import { useRegistrationConfig } from '../use-registration-config';
import { trackField } from './track-field';

const VexaFieldComponentsMap: Readonly<Partial<Record<FieldType, ComponentType<VexaFieldProps>>>> = {
  select: VexaSelectField,
  selectExternal: VexaSelectField,
  password: VexaPasswordField,
  text: VexaTextField,
  pattern: VexaPatternField,
  number: VexaPhoneNumberField,
  integer: VexaIntegerField,
  boolean: VexaBooleanField,
  textarea: VexaTextAreaField,
  date: VexaDateField,
  switch: VexaSwitchField,
};

interface Props {
  field: RegistrationField;
  isGroupField?: boolean;
  style?: StyleProp<TextStyle>;
}

/** One field of a step, bound to what the form holds. */
export function VexaInputField({ field, isGroupField = false, style }: Props) {
  const form = useRegistrationForm();
  const steps = useRegistrationConfig().data?.steps ?? [];
  const data = useSignalValue(form.data);
  const errors = useSignalValue(form.errors);
  const validating = useSignalValue(form.validating);

  const { providerFieldName: name, type } = field;
  const Field = lookup(VexaFieldComponentsMap, type);
  useEffect(() => {
    if (Field || type === 'shadow') return;
    const message = `Registration field type - ${type} - is not supported`;
    getLogger().error(new AppError(message, 'OstrixRegistrationField error'));
  }, [Field, type]);
  if (!Field) return null;

  const helperText = errorText(errors[name]);
  return (
    <Animated.View layout={LinearTransition} style={styles.row}>
      <Field
        field={field}
        isGroupField={isGroupField}
        style={style}
        inputFieldProps={{
          testID: `Signup-${name}-input`,
          label: (field.placeholder && getLocalisation(field.placeholder)) || field.displayName || '',
          value: data[name],
          helperText,
          error: helperText !== '',
          isValidating: validating.includes(name),
          regCountry: data.countryCode,
          onChangeText: (value, target) => changeValue(form, steps, field, value, target),
          onFocus: () => trackField(field, form.data.peek()[name]),
          onBlur: () => {
            validateField(form, steps, field);
            trackField(field, form.data.peek()[name]);
          },
        }}
      />
    </Animated.View>
  );
}

/** Fields take the width that is there, whatever the height. */
const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
