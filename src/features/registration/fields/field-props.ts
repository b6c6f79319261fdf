import type { StyleProp, TextInputProps, TextStyle } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';
import type { RegistrationField } from '#/api/platform-layer/registration';
import { lookup } from '#/constants/table';
import { nextTick } from '#/core/utils/timing';

/** What every field of a step is drawn with. */
export interface VexaFieldProps {
  field: RegistrationField;
  inputFieldProps: InputFieldProps;
  style?: StyleProp<TextStyle>;
  /** A group shows the errors of its fields itself. */
  isGroupField?: boolean;
}

export interface InputFieldProps {
  testID: string;
  label: string;
  value: unknown;
  /** The translated error; empty without one. */
  helperText: string;
  error: boolean;
  isValidating: boolean;
  /** The country that the player registers in. */
  regCountry: unknown;
  /** Also writes the field that goes with this one. */
  onChangeText: (value: unknown, name?: string) => void;
  onFocus: () => void;
  /** Checks the field. */
  onBlur: () => void;
}

export const toText = (value: unknown) => (value === undefined || value === null ? '' : String(value));

type InputHints = Pick<TextInputProps, 'autoComplete' | 'keyboardType' | 'autoCapitalize'>;

const HINTS: Readonly<Record<string, InputHints>> = {
  emailID: { autoComplete: 'email', keyboardType: 'email-address', autoCapitalize: 'none' },
  firstName: { autoComplete: 'given-name' },
  lastName: { autoComplete: 'family-name' },
  address: { autoComplete: 'address-line1' },
  address1: { autoComplete: 'address-line1' },
  city: { autoComplete: 'address-line2' },
  zip: { autoComplete: 'postal-code' },
  phoneNumber: { autoComplete: 'tel', keyboardType: 'phone-pad' },
  password: { autoComplete: 'new-password', autoCapitalize: 'none' },
};

export const getInputHints = ({ providerFieldName }: RegistrationField) => lookup(HINTS, providerFieldName);

/** What all typed fields have in common. */
export const getTextProps = ({ field, inputFieldProps, style, isGroupField }: VexaFieldProps) => {
  const { onChangeText, regCountry, value, ...props } = inputFieldProps;
  return {
    ...props,
    ...getInputHints(field),
    value: toText(value),
    onChangeText: (text: string) => onChangeText(text),
    hideHelperText: isGroupField,
    errorID: isGroupField ? getGroupErrorID(field) : undefined,
    style,
  };
};

export const getGroupErrorID = ({ providerFieldName }: RegistrationField) => `${providerFieldName}-error`;

/** The keyboard stays open and goes on to the field below. */
export const toNextField = {
  returnKeyType: 'next',
  submitBehavior: 'submit',
  onSubmitEditing: () => nextTick(() => KeyboardController.setFocusTo('next')),
} satisfies TextInputProps;
