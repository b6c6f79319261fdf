import type { Signal } from '@preact/signals-core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAvailableCountryList } from '#/api/static-files/use-countries';
import { getFormFields, normalizeFormFields } from '#/core/forms/form-description';
import type { FormFieldSpec } from '#/core/forms/form-state';
import { useForm } from '#/core/forms/use-form';
import { translate } from '#/core/translation/i18n';
import { formatCountryCallingCode } from '#/core/utils/strings';
import { DynamicForm } from '#/ui/forms/DynamicForm';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { MissingList } from '#/ui/inputs/MissingList';
import { Text } from '#/ui/theme/Text';
import { useAvailableCountryCodes, useStatesList, useStatesRetry } from '../countries';
import { generateDays, generateMonths, generateYears } from '../payload/birth-date';
import { getGenderList } from '../payload/legacy-form';
import { BIRTHDAY_FIELDS, birthdayValidation } from './birthday';
import { ContinueButton } from './ContinueButton';
import { useFormPage } from './form-pages';
import { type StepData, useSignup } from './signup-context';
import { useRegistration } from './use-registration';

/** When the player was born, where they live and how to reach them; then they are in. */
export function SignupStep2() {
  const { step1Data, step2Data, accounts } = useSignup();
  const [{ firstName, country }] = useState(() => step1Data.peek());
  const [filled] = useState(() => step2Data.peek());
  const countryISOCode = country ?? '';
  const { fields = [] } = normalizeFormFields(useFormPage('registerStepTwo'), {
    enabledForCountry: countryISOCode,
  });

  // What belongs to another country is asked anew.
  const preset = filled.countryISOCode === country ? filled : { ...filled, ...elsewhere };

  const form = useForm<string>({ ...withDefaults(getFormFields(fields), preset), countryISOCode });
  const { values, errors, change, setError, checkField, submit } = form;
  const prepareRegistration = useRegistration();

  const home = useAvailableCountryList()?.find(({ iso }) => iso === country);
  const callingCode = home && formatCountryCallingCode({ cca2: home.iso, idd: { root: home.code } });
  const missingCode = values.areaCountryCode ? undefined : callingCode;
  const fillIn = useEffectEvent(change);
  useEffect(() => {
    if (missingCode) fillIn('areaCountryCode', missingCode);
  }, [missingCode]);
  useEffect(() => keep(step2Data, values), [step2Data, values]);

  const changeValue = (name: string, value: string) => {
    form.field(name).onChangeText(value);
    const days = getDays({ ...values, [name]: value });
    if (!values.bDay || name === 'bDay' || days.some((day) => day.value === values.bDay)) return;
    change('bDay', '');
    setError('bDay', 'errors.invalidDate');
  };

  const list = {
    days: getDays(values),
    months: generateMonths(),
    years: generateYears(),
    gender: getGenderList(),
    province: useStatesList(countryISOCode),
    countryCodeOptions: useAvailableCountryCodes(),
  };

  const retryStates = useStatesRetry(countryISOCode);
  const isProvinceMissing = fields.some(({ id }) => id === 'province') && retryStates !== undefined;

  return (
    <FormScreen
      testID="SignupStep2-root"
      intro={translate('registration.subheaderStepTwo', { firstName: firstName ?? '' })}
    >
      <Text style={formStyles.smallText}>{translate('labels.birthdate')}</Text>
      <DynamicForm
        fields={fields}
        formData={values}
        errors={errors}
        list={list}
        onFieldValueChange={changeValue}
        validateField={(name) => {
          checkField(name);
          if (BIRTHDAY_FIELDS.includes(name) && values.bDay) checkField('bDay');
        }}
        inputProps={form.field}
      />
      {isProvinceMissing && <MissingList onRetry={retryStates} />}
      <ContinueButton
        form={form}
        title={translate('registration.buttonStepTwo')}
        onPress={() => accounts.press(() => submit(prepareRegistration))}
      />
    </FormScreen>
  );
}

const keep = (step: Signal<StepData>, values: Record<string, unknown>) => {
  step.value = values as StepData;
};

/** Whoever was born on a leap day may say so before the year. */
const getDays = ({ bMonth, bYear }: Record<string, unknown>) =>
  generateDays(Number(bMonth) || undefined, Number(bYear) || LEAP_YEAR);
const LEAP_YEAR = 1972;

const elsewhere = { province: null, zip: null, areaCountryCode: null };

/** The birthday is one date in three fields. */
const withDefaults = (fields: Record<string, FormFieldSpec>, filled: StepData) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [
      name,
      { ...field, ...(name === 'bDay' && birthdayValidation), default: filled[name] || field.default },
    ]),
  );
