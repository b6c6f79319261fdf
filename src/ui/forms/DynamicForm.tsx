import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldTypesEnum } from '#/constants/app-enums';
import { lookup } from '#/constants/table';
import { errorText } from '#/core/forms/error-text';
import type { FormFieldDescriptor } from '#/core/forms/form-description';
import type { ErrorMap } from '#/core/forms/validate';
import { translate, translateServed } from '#/core/translation/i18n';
import { formatCountryCallingCode } from '#/core/utils/strings';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { ErrorHelperText } from '#/ui/inputs/ErrorHelperText';
import { FIELD_HEIGHT } from '#/ui/inputs/FieldBox';
import { FormInput, type FormInputProps } from '#/ui/inputs/FormInput';
import { FormPicker } from '#/ui/inputs/FormPicker';
import { PhoneNumberInput } from '#/ui/inputs/PhoneNumberInput';
import type { PickerOption } from '#/ui/inputs/SelectBox';
import { withVisibilityToggler } from '#/ui/inputs/with-visibility-toggler';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { formStyles } from './form-styles';

interface FormProps {
  formData: Readonly<Record<string, unknown>>;
  errors: ErrorMap;
  /** What the select fields choose from, by the name that their descriptions give. */
  list?: Readonly<Record<string, readonly PickerOption[]>>;
  onFieldValueChange: (name: string, value: string) => void;
  /** The player is done with the field. */
  validateField: (name: string) => void;
  /** What the form's owner adds to a field that is typed into. */
  inputProps?: (name: string) => Pick<FormInputProps, 'ref' | 'isValidating'>;
  showTitle?: boolean;
}

/** A form drawn from its description. Values, checks and lists are the screen's. */
export const DynamicForm = ({
  fields = [],
  ...form
}: FormProps & { fields?: readonly FormFieldDescriptor[] }) =>
  fields.map((field) => <DynamicFormField key={field.id} field={field} {...form} />);

type FieldProps = FormProps & { field: FormFieldDescriptor; hideHelperText?: boolean };

export function DynamicFormField(props: FieldProps): ReactNode {
  const Control = lookup(CONTROLS, props.field.component);
  return Control && <Control {...props} />;
}

function Group({ field: { fields = [] }, showTitle, ...form }: FieldProps) {
  // A third of the width is too little for a sentence: one error then stands for the row.
  const isNarrow = fields.length > 2;
  const error = fields.map(({ name }) => errorText(form.errors[name])).find(Boolean);
  return (
    <View>
      <View style={styles.row}>
        {fields.map((field) => (
          <View key={field.id} style={lookup(SHARES, field.name) ?? styles.share}>
            <DynamicFormField field={field} {...form} hideHelperText={isNarrow} />
          </View>
        ))}
      </View>
      <ErrorHelperText helperText={error} hidden={!isNarrow} />
    </View>
  );
}

const Select = ({
  field,
  formData,
  errors,
  list,
  onFieldValueChange,
  validateField,
  hideHelperText,
}: FieldProps) => (
  <FormPicker
    testID={`DynamicForm-${field.name}`}
    label={translateServed(field.label)}
    items={lookup(list, field.optionsProp) ?? []}
    value={valueIn(formData, field)}
    helperText={errorText(errors[field.name])}
    hideHelperText={hideHelperText}
    onValueChange={(value) => onFieldValueChange(field.name, value)}
    onClose={() => validateField(field.name)}
    containerStyle={formStyles.field}
  />
);

const PasswordInput = withVisibilityToggler(FormInput);

const Password = (props: FieldProps) => (
  <PasswordInput {...typed(props)} label={translateServed(props.field.label)} autoComplete="new-password" />
);

const TextInput = (props: FieldProps) => {
  const { name, label } = props.field;
  return (
    <FormInput
      {...typed(props)}
      label={translateServed(label) || name}
      autoComplete={lookup(AUTOCOMPLETION_MAP, name)}
      keyboardType={lookup(KEYBOARD_TYPE_MAP, name)}
      autoCapitalize={name === 'email' ? 'none' : undefined}
    />
  );
};

/** Which numbers are possible depends on the player's country. */
const Phone = (props: FieldProps) => {
  const { field, formData, onFieldValueChange, showTitle } = props;
  if (!formData.countryISOCode) {
    return (
      <View style={styles.wait}>
        <ActivityIndicator size={scale(25)} color={AppColors.textPrimary} />
      </View>
    );
  }
  return (
    <View style={styles.phone}>
      {showTitle && <Text style={formStyles.text}>{translate('labels.phoneNumber')}</Text>}
      <PhoneNumberInput
        {...typed(props)}
        placeholder={translateServed(field.label) || field.name}
        userCallingCode={String(formData.areaCountryCode || `${formData.countryISOCode}_`)}
        onChangeSelectedCountry={(country) => {
          if (country.cca2) onFieldValueChange('areaCountryCode', formatCountryCallingCode(country));
        }}
      />
    </View>
  );
};

const valueIn = (formData: FormProps['formData'], { name }: FormFieldDescriptor) =>
  String(formData[name] ?? '');

/** What all fields share that are typed into. */
const typed = (props: FieldProps) => {
  const { field, formData, errors, onFieldValueChange, validateField, inputProps, hideHelperText } = props;
  const { ref, isValidating } = inputProps?.(field.name) ?? {};
  return {
    ref,
    isValidating,
    testID: `DynamicForm-${field.name}`,
    value: valueIn(formData, field),
    error: Boolean(errors[field.name]),
    helperText: errorText(errors[field.name]),
    hideHelperText,
    onChangeText: (text: string) => onFieldValueChange(field.name, text),
    onBlur: () => validateField(field.name),
    containerStyle: formStyles.field,
  };
};

/** Kinds that are not here have no place in a described form. */
const CONTROLS = {
  [FieldTypesEnum.FIELD_GROUP]: Group,
  [FieldTypesEnum.SELECT]: Select,
  [FieldTypesEnum.PASSWORD]: Password,
  [FieldTypesEnum.TEXT]: TextInput,
  [FieldTypesEnum.PHONE]: Phone,
};

const AUTOCOMPLETION_MAP = {
  email: 'email',
  firstName: 'given-name',
  lastName: 'family-name',
  address: 'address-line1',
  address1: 'address-line1',
  city: 'address-line2',
  zip: 'postal-code',
  phone: 'tel',
} satisfies Record<string, ComponentProps<typeof FormInput>['autoComplete']>;

const KEYBOARD_TYPE_MAP = { email: 'email-address', phone: 'phone-pad' } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scale(8) },
  share: { flex: 1 },
  phone: { gap: scale(8) },
  wait: { height: FIELD_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});

/** How the fields of a row share its width, where they do not do so evenly. */
const SHARES = { city: { flex: 3 }, zip: { flex: 2 } };
