import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalizeFormFields } from '#/core/forms/form-description';
import { useForm } from '#/core/forms/use-form';
import { useDuty } from '#/core/navigation/duties';
import { selectUserProfile } from '#/core/player/selectors';
import { selectStaticIndustriesList, selectStaticOccupationsList } from '#/core/remote-config/selectors';
import { service } from '#/core/services';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard, voidFn } from '#/core/utils/timing';
import { useStatesList } from '#/features/registration/entry';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { DynamicForm } from '#/ui/forms/DynamicForm';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { ControlledTooltip } from '#/ui/inputs/ControlledTooltip';
import { OptionsList, OptionsListVariant } from '#/ui/inputs/OptionsList';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { confirmDetails } from './confirm-details';
import { DetailsSubmittedView } from './DetailsSubmittedView';
import { type Details, fieldsOf, namesOf, prepareFormData, userDetails } from './details-form';
import { askAgainAtNextLogin } from './entry';

/** Players look through their details now and then. They stay until they have done so, or log out. */
export function ConfirmDetailsScreen() {
  const profile = useAppSelector(selectUserProfile);
  const [prefill] = useState(() => prepareFormData(profile));
  const [isPep, setIsPep] = useState(false);
  const [outcome, setOutcome] = useState<{ isSuccess: boolean; isShown: boolean }>();
  useDuty(!outcome);

  const [industry, setIndustry] = useState(prefill.industry);
  const list = {
    province: useStatesList(prefill.countryISOCode, prefill.province),
    industry: useAppSelector(selectStaticIndustriesList) ?? [],
    occupation: useAppSelector(selectStaticOccupationsList)?.[industry] ?? [],
  };
  // A list that did not come must not keep the player here.
  const fields = normalizeFormFields(userDetails, {
    enabledForCountry: prefill.countryISOCode,
  }).fields?.filter(({ optionsProp }) => !optionsProp || list[optionsProp as keyof typeof list].length > 0);
  const shown = namesOf(fields);
  const form = useForm(fieldsOf(prefill, shown));
  const { values, errors } = form;
  const isReady = [...shown, 'countryISOCode', 'areaCountryCode'].every((name) => {
    const field = name as keyof Details;
    return values[field] && !errors[field];
  });

  const changeValue = (name: string, value: string) => {
    form.field(name as keyof Details).onChangeText(value);
    // The number may be taken in one country and free in another.
    if (name === 'areaCountryCode' && value !== values.areaCountryCode && values.phone)
      form.checkField('phone');
    if (name !== 'industry' || value === industry) return;
    setIndustry(value);
    form.change('occupation', '');
  };

  const confirm = () =>
    form.submit(async (checked) => {
      await dismissKeyboard();
      setOutcome({ isSuccess: await confirmDetails(checked as Details, isPep), isShown: true });
    });

  if (outcome?.isShown) {
    return (
      <DetailsSubmittedView
        isSuccess={outcome.isSuccess}
        onTryAgain={() => setOutcome({ ...outcome, isShown: false })}
      />
    );
  }
  return (
    <FormScreen testID="ConfirmDetailsScreen-root" intro={translate('user.checkDetailsMessage')}>
      <View>
        <DynamicForm
          fields={fields}
          formData={values}
          errors={errors}
          list={list}
          onFieldValueChange={changeValue}
          validateField={(name) => form.checkField(name as keyof Details)}
          inputProps={(name) => form.field(name as keyof Details)}
          showTitle
        />
      </View>
      <View style={styles.question}>
        <Text style={[formStyles.text, styles.questionText]}>{translate('generic.areYouPep')}</Text>
        <ControlledTooltip
          accessibilityLabel={translate('user.pepTooltipMessage')}
          height={scale(110)}
          popover={<Text style={formStyles.smallText}>{translate('user.pepTooltipMessage')}</Text>}
        >
          <BrandIcon name="Info" size={scale(22)} color={AppColors.textPrimary} />
        </ControlledTooltip>
      </View>
      <OptionsList
        variant={OptionsListVariant.Horizontal}
        options={[
          { title: translate('labels.yes'), checked: isPep, onPress: () => setIsPep(true) },
          { title: translate('labels.no'), checked: !isPep, onPress: () => setIsPep(false) },
        ]}
      />
      <Button
        testID="ConfirmDetailsScreen-confirm-btn"
        color="accent"
        size="lg"
        bold
        title={translate('labels.confirm')}
        loading={form.isSubmitting}
        disabled={!isReady}
        onPress={confirm}
      />
      <Button type="clear" title={translate('labels.logout')} onPress={logOut} />
    </FormScreen>
  );
}

function logOut() {
  askAgainAtNextLogin();
  return service('user')?.logout().catch(voidFn);
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  questionText: { flexShrink: 1 },
});
