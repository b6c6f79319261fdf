import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useGetCountryDetailsQuery } from '#/api/static-files/endpoints';
import { useAvailableCountryList } from '#/api/static-files/use-countries';
import { getFormFields } from '#/core/forms/form-description';
import { useForm } from '#/core/forms/use-form';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectIsMarketingCommsEnabled } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { DynamicForm } from '#/ui/forms/DynamicForm';
import { FormScreen } from '#/ui/forms/FormScreen';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { CheckBox } from '#/ui/inputs/CheckBox';
import { MissingList } from '#/ui/inputs/MissingList';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { TncDownloadButton } from '../terms/TncDownloadButton';
import { ContinueButton } from './ContinueButton';
import { useFormPage } from './form-pages';
import { type StepData, useSignup } from './signup-context';

/** Who joins, and from where. */
export function SignupStep1() {
  const navigation = useNavigation();
  const { step1Data, accounts } = useSignup();
  const { fields = [] } = useFormPage('registerStepOne');
  const mayWrite = useAppSelector(selectIsMarketingCommsEnabled);
  const countries = useAvailableCountryList();
  const { isError, refetch } = useGetCountryDetailsQuery();

  // Whoever was not asked has agreed to nothing.
  const form = useForm<string>({ ...getFormFields(fields), emailAndMobileSubscribed: String(mayWrite) });
  const { values, errors, change, checkField, submit } = form;

  const presetCountry = useEffectEvent(() => {
    const preset = String(values.country ?? '').toLowerCase();
    const country = countries?.find(({ iso }) => iso.toLowerCase() === preset)?.iso;
    // Each change starts the checks of a form that is being sent anew.
    if (preset && country !== values.country) change('country', country ?? '');
  });
  useEffect(() => {
    if (countries) presetCountry();
  }, [countries]);

  const goOn = () =>
    accounts.press(() =>
      submit((filled) => () => {
        step1Data.value = filled as StepData;
        navigation.dispatch(CommonActions.navigate('SignupStep2'));
      }),
    );

  return (
    <FormScreen testID="SignupStep1-root" intro={translate('registration.subheaderStepOne')}>
      <DynamicForm
        fields={fields}
        formData={values}
        errors={errors}
        list={{ countries: (countries ?? []).map(({ iso, name }) => ({ label: name, value: iso })) }}
        onFieldValueChange={(name, value) => form.field(name).onChangeText(value)}
        validateField={checkField}
        inputProps={form.field}
      />
      {!countries && isError && <MissingList onRetry={refetch} />}
      <RenderHTML html={translate('registration.privacyAndTerms')} baseStyle={smallPrint} />
      <TncDownloadButton />
      <ContinueButton
        form={form}
        title={translate('registration.buttonStepOne')}
        // Until then nobody knows whether players from the preset country may join.
        isReady={countries !== undefined}
        onPress={goOn}
      />
      <Text style={smallPrint}>{translate('registration.marketingSubscriptionsMessage')}</Text>
      {mayWrite && (
        <CheckBox
          testID="SignupStep1-marketing"
          label={translate('registration.marketingSubscriptionCheckbox')}
          checked={values.emailAndMobileSubscribed === 'false'}
          onChange={(isUnwanted) => change('emailAndMobileSubscribed', String(!isUnwanted))}
        />
      )}
    </FormScreen>
  );
}

const smallPrint = { fontSize: scale(11), lineHeight: scale(16) };
