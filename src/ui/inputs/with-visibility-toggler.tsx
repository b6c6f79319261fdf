import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { FormInputProps } from './FormInput';

export function useTogglePasswordVisibility() {
  const [passwordVisibility, setPasswordVisibility] = useState(false);
  return {
    passwordVisibility,
    rightText: passwordVisibility ? translate('labels.hide') : translate('labels.show'),
    togglePasswordVisibility: () => setPasswordVisibility((isVisible) => !isVisible),
  };
}

/** Leaves room for the text in either state's width. */
const getTogglerWidth = (text: string) => ((text.length + 5) / 2) * 13;

/** Turns a field into one for passwords: masked until the player asks to see it. */
export const withVisibilityToggler = (Field: ComponentType<FormInputProps>) =>
  function PasswordField({
    visibilityTogglerColor = AppColors.textPrimary,
    ...props
  }: FormInputProps & { visibilityTogglerColor?: string }) {
    const { passwordVisibility, rightText, togglePasswordVisibility } = useTogglePasswordVisibility();
    return (
      <Field
        secureTextEntry={!passwordVisibility}
        right={
          <Touchable
            onPress={togglePasswordVisibility}
            style={[styles.toggler, { minWidth: getTogglerWidth(rightText) }]}
          >
            <Text style={[styles.text, { color: visibilityTogglerColor }]}>{rightText}</Text>
          </Touchable>
        }
        {...props}
      />
    );
  };

const styles = StyleSheet.create({
  toggler: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(10),
  },
  text: { fontSize: scale(13), fontWeight: '600' },
});
