import { useEffect } from 'react';
import { lookup } from '#/constants/table';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { FormInput } from '#/ui/inputs/FormInput';
import { withTooltipAndIcon } from '#/ui/inputs/with-tooltip-and-icon';
import { AppColors } from '#/ui/theme/colors';
import { transformExternalConfig } from '../form/field-config';
import { applyMask, createFieldMask, toBlank } from '../masks/mask';
import { type MaskedText, useFormattedText, useTemplateText } from '../masks/use-masked-text';
import { getTextProps, toNextField, toText, type VexaFieldProps } from './field-props';

const Input = withTooltipAndIcon(FormInput);

const DEFAULT_DATE_FORMAT = 'YYYY-MM-DD';

interface MaskedProps extends VexaFieldProps {
  /** Shown where nothing is typed yet. */
  layout: string;
  mask: string;
  isNumeric: boolean;
}

/** Typed over its layout. */
function PositionedInput(props: MaskedProps) {
  const { layout, mask, inputFieldProps } = props;
  const template = { layout, mask: createFieldMask(mask) };
  const value = toText(inputFieldProps.value);
  return <MaskedInput {...props} text={useTemplateText(value, template, inputFieldProps.onChangeText)} />;
}

/** The fixed characters come by themselves while the player types. */
function VexaPatternFieldLite(props: MaskedProps) {
  const { mask, inputFieldProps } = props;
  const places = createFieldMask(mask);
  const format = (typed: string) => applyMask(typed, places);
  const value = toText(inputFieldProps.value);
  return <MaskedInput {...props} text={useFormattedText(value, format, inputFieldProps.onChangeText)} />;
}

function MaskedInput({ layout, isNumeric, text, ...props }: MaskedProps & { text: MaskedText }) {
  const { icon, tooltipContent } = props.field;
  const { onChangeText, ...look } = getTextProps(props);
  return (
    <Input
      icon={icon}
      tooltipContent={tooltipContent}
      {...look}
      {...toNextField}
      // A keyboard that guesses would type over what stands in the field.
      autoCorrect={false}
      spellCheck={false}
      {...(isNumeric && NUMERIC)}
      placeholder={layout}
      {...(look.error && { placeholderTextColor: AppColors.error })}
      {...text}
    />
  );
}

const NUMERIC = { keyboardType: 'numeric' } as const;

/** A value with a layout of its own in each country, such as a postcode. */
export function VexaPatternField(props: VexaFieldProps) {
  const { field, inputFieldProps } = props;
  const isLite = useFeatureFlags()?.pattern_input_lite;
  const { format } = transformExternalConfig(field.thirdPartyVerificationMeta);
  const country = String(inputFieldProps.regCountry);
  const layout = lookup(format, country);
  const mask = field.policies?.maskedFieldProps?.mask ?? (layout && toBlank(layout));
  const numericCountries = field.thirdPartyVerificationMeta?.countriesWithNumericZipCode;
  const isNumeric = Array.isArray(numericCountries) && numericCountries.includes(country);

  if (!mask) return <PlainField {...props} isNumeric={isNumeric} />;
  const Field = isLite ? VexaPatternFieldLite : PositionedInput;
  // Another layout is another field: nothing of the caret's place is left.
  return <Field key={mask} {...props} layout={layout ?? mask} mask={mask} isNumeric={isNumeric} />;
}

const PlainField = ({ isNumeric, ...props }: VexaFieldProps & { isNumeric: boolean }) => (
  <Input
    icon={props.field.icon}
    tooltipContent={props.field.tooltipContent}
    {...getTextProps(props)}
    {...toNextField}
    {...(isNumeric && NUMERIC)}
  />
);

export function VexaDateField(props: VexaFieldProps) {
  const { field, inputFieldProps } = props;
  const { format } = transformExternalConfig(field.thirdPartyVerificationMeta);
  const layout = lookup(format, String(inputFieldProps.regCountry)) ?? format.DEFAULT ?? DEFAULT_DATE_FORMAT;
  const hasDefault = Boolean(format.DEFAULT);
  useEffect(() => {
    if (hasDefault) return;
    const message = '[Ostrix Registration] Default date format is not provided';
    getLogger().errorOnce(new AppError(message, 'VexaDateField'));
  }, [hasDefault]);

  const mask = field.policies?.maskedFieldProps?.mask ?? layout;
  return <PositionedInput key={layout} {...props} layout={layout} mask={mask} isNumeric />;
}
