import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { translateServed } from '#/core/translation/i18n';
import { ButtonGroup } from '#/ui/inputs/ButtonGroup';
import { ErrorHelperText } from '#/ui/inputs/ErrorHelperText';
import { FormPickerWithSearch } from '#/ui/inputs/FormPickerWithSearch';
import { FormSwitch } from '#/ui/inputs/FormSwitch';
import { MissingList } from '#/ui/inputs/MissingList';
import { withTooltipAndIcon } from '#/ui/inputs/with-tooltip-and-icon';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { useExternalOptions, useStatesRetry } from '../countries';
import { generateListItems, transformExternalConfig } from '../form/field-config';
import { toText, type VexaFieldProps } from './field-props';

const Picker = withTooltipAndIcon(FormPickerWithSearch);

/** The options may come from a list of the operator's or of a back end. */
const LIST_ARRIVES_WITHIN = 10_000;

export function VexaSelectField({ field, inputFieldProps, style, isGroupField }: VexaFieldProps) {
  const { label, value, regCountry, onChangeText, onBlur, helperText, isValidating, testID } =
    inputFieldProps;
  const { preferredCountries } = transformExternalConfig(field.thirdPartyVerificationMeta);
  const external = useExternalOptions(field.externalOptionMeta, toText(regCountry), preferredCountries);
  const items = field.options?.length ? generateListItems(field.options) : external;

  const retryStates = useStatesRetry(toText(regCountry) || undefined);

  const isEmpty = !items.length;
  useEffect(() => {
    if (!isEmpty) return;
    const message = `[Ostrix Registration] No options found for select field ${field.providerFieldName}`;
    const report = () => getLogger().errorOnce(new AppError(message, 'VexaSelectField'));
    const timer = setTimeout(report, LIST_ARRIVES_WITHIN);
    return () => clearTimeout(timer);
  }, [isEmpty, field.providerFieldName]);

  const { preSelectedCountry, disabled } = field.countryPropMeta ?? {};
  const preselected = field.isCountryProp && !value ? preSelectedCountry : undefined;
  const choose = useEffectEvent(onChangeText);
  useEffect(() => {
    if (preselected) choose(preselected);
  }, [preselected]);

  if (retryStates && field.externalOptionMeta?.state && !items.length)
    return <MissingList onRetry={retryStates} />;
  return (
    <Picker
      icon={field.icon}
      tooltipContent={field.tooltipContent}
      testID={testID}
      placeholder={label}
      items={items}
      value={toText(value) || undefined}
      disabled={disabled}
      helperText={helperText}
      hideHelperText={isGroupField}
      isValidating={isValidating}
      inputStyle={style}
      onSelect={onChangeText}
      onClose={onBlur}
    />
  );
}

/** Off until the player says yes: a consent is never assumed. */
export function VexaBooleanField({ inputFieldProps }: VexaFieldProps) {
  const { label, value, isValidating, helperText, onChangeText, onBlur, testID } = inputFieldProps;
  return (
    <View style={{ flex: 1 }}>
      <FormSwitch
        testID={testID}
        title={label}
        titleStyle={switchStyles.title}
        containerStyle={switchStyles.row}
        value={String(value) === 'true'}
        loading={isValidating}
        helperText={helperText}
        onChange={(isOn) => {
          onChangeText(isOn);
          onBlur();
        }}
      />
    </View>
  );
}

const switchStyles = {
  title: { fontSize: scale(14), color: AppColors.textPrimary },
  row: {
    paddingHorizontal: scale(15),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.inputBackground,
  },
} as const;

/** Unlike those of a list, its options are written "value:label". */
export function readSwitchOption(option: string) {
  const [first = '', second = ''] = option.split(':');
  if (!first || !second) {
    const message = `Invalid switch type option format: ${option}`;
    getLogger().errorOnce(new AppError(message, 'VexaSwitchFieldError'));
  }
  return { value: first || second, label: second || first };
}

/** Begins with the first option. */
export function VexaSwitchField({ field, inputFieldProps }: VexaFieldProps) {
  const { label, value, helperText, onChangeText, testID } = inputFieldProps;
  const options = (field.options ?? []).map(readSwitchOption);
  const first = value ? undefined : options[0]?.value;
  const choose = useEffectEvent(onChangeText);
  useEffect(() => {
    if (first) choose(first);
  }, [first]);

  return (
    <View role="group" aria-label={label} style={{ flex: 1 }}>
      <ButtonGroup
        buttons={options.map((option) => translateServed(option.label, option.label))}
        selectedIndex={options.findIndex((option) => option.value === value)}
        textStyle={{ fontSize: scale(13) }}
        onPress={(index) => onChangeText(options[index]?.value)}
      />
      <ErrorHelperText testID={testID} helperText={helperText} />
    </View>
  );
}
