import { FormInput } from '#/ui/inputs/FormInput';
import { withTooltipAndIcon } from '#/ui/inputs/with-tooltip-and-icon';
import { withVisibilityToggler } from '#/ui/inputs/with-visibility-toggler';
import { getTextProps, toNextField, type VexaFieldProps } from './field-props';

const Input = withTooltipAndIcon(FormInput);
const PasswordInput = withTooltipAndIcon(withVisibilityToggler(FormInput));

const getDecoration = ({ field: { icon, tooltipContent } }: VexaFieldProps) => ({ icon, tooltipContent });

const TEXT_AREA_LINES = 5;

export const VexaTextField = (props: VexaFieldProps) => (
  <Input {...getDecoration(props)} {...getTextProps(props)} {...toNextField} />
);

export const VexaPasswordField = (props: VexaFieldProps) => (
  <PasswordInput {...getDecoration(props)} {...getTextProps(props)} {...toNextField} autoCorrect={false} />
);

export const VexaTextAreaField = (props: VexaFieldProps) => (
  <Input {...getDecoration(props)} {...getTextProps(props)} multiline numberOfLines={TEXT_AREA_LINES} />
);

/** Whatever is typed or pasted, only the digits count. */
export const VexaIntegerField = (props: VexaFieldProps) => (
  <Input
    {...getDecoration(props)}
    keyboardType="numeric"
    {...getTextProps(props)}
    onChangeText={(text) => props.inputFieldProps.onChangeText(text.replace(/\D/g, ''))}
  />
);
