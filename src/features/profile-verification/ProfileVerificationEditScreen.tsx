import { StackActions, useNavigation as useScreenNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import { updatePhoneNumber, useUpdateEmail } from '#/api/player/use-contact-details';
import { ACCOUNT_VERIFICATION_METHOD } from '#/constants/auth';
import { fieldsValidators } from '#/core/forms/fields-validators';
import { useForm } from '#/core/forms/use-form';
import type { ScreenProps } from '#/core/navigation/routes';
import { getOwnCallingCode } from '#/core/player/own-contacts';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode } from '#/core/utils/strings';
import { Button } from '#/ui/buttons/Button';
import { EmailInput, PhoneInput } from '#/ui/forms/contact-fields';
import { FormScreen } from '#/ui/forms/FormScreen';
import type { ProfileVerificationRoutes } from './routes';
import { useRequestVerificationCode } from './use-request-code';
import { VerificationContext } from './verification-context';

type Props = ScreenProps<ProfileVerificationRoutes['ProfileVerificationEditModal']>;

/** Corrects where the codes go. */
export const ProfileVerificationEditScreen = ({ route: { params } }: Props) =>
  params.method === ACCOUNT_VERIFICATION_METHOD.EMAIL ? <EmailForm {...params} /> : <PhoneForm {...params} />;

function EmailForm(params: Props['route']['params']) {
  const profile = useAppSelector(selectUserProfile);
  const updateEmail = useUpdateEmail();
  const goOn = useWayToCode(params);
  const form = useForm({ email: { ...fieldsValidators.email, default: profile?.emailId ?? '' } });

  const save = () =>
    form.submit(async ({ email }) => {
      if (await updateEmail(String(email).trim())) await goOn();
    });
  return (
    <FormScreen testID="ProfileVerificationEditScreen-root">
      <EmailInput form={form} testID="ProfileVerificationEditScreen-email" />
      <Buttons
        isBusy={form.isSubmitting}
        isReady={form.isComplete && Boolean(form.values.email)}
        save={save}
      />
    </FormScreen>
  );
}

function PhoneForm(params: Props['route']['params']) {
  const profile = useAppSelector(selectUserProfile);
  const goOn = useWayToCode(params);
  const [callingCode] = useState(() => getOwnCallingCode(profile));
  const form = useForm({
    areaCountryCode: { ...fieldsValidators.areaCountryCode, default: callingCode },
    phone: { ...fieldsValidators.phone, default: profile?.mobileNumber || profile?.phoneNumber || '' },
  });
  const { areaCountryCode, phone } = form.values;

  const save = () =>
    form.submit(async (values) => {
      const code = extractCountryCode(String(values.areaCountryCode));
      if (await updatePhoneNumber(String(values.phone), code)) await goOn();
    });
  return (
    <FormScreen testID="ProfileVerificationEditScreen-root">
      <PhoneInput
        form={form}
        countryCode={profile?.countryCode}
        testID="ProfileVerificationEditScreen-phone"
      />
      <Buttons
        isBusy={form.isSubmitting}
        isReady={form.isComplete && Boolean(areaCountryCode && phone)}
        save={save}
      />
    </FormScreen>
  );
}

/** From the choice of a channel the code screen is still to come; else it lies beneath and needs a new code. */
function useWayToCode({ method, skipCodeRequest }: Props['route']['params']) {
  const navigation = useScreenNavigation();
  const { noteCode } = use(VerificationContext);
  const { send } = useRequestVerificationCode(method);

  return async () => {
    // The code before went elsewhere.
    noteCode(method, 0);
    if (!skipCodeRequest) await send();
    // Whoever has gone back meanwhile is there already.
    if (!navigation.isFocused()) return;
    if (skipCodeRequest) navigation.dispatch(StackActions.replace('ProfileVerificationModal', { method }));
    else navigation.goBack();
  };
}

function Buttons({ isBusy, isReady, save }: { isBusy: boolean; isReady: boolean; save: () => void }) {
  const navigation = useScreenNavigation();
  return (
    <>
      <Button
        testID="ProfileVerificationEditScreen-save-btn"
        color="accent"
        size="lg"
        bold
        title={translate('labels.updateAndVerify')}
        loading={isBusy}
        disabled={!isReady}
        onPress={save}
      />
      <Button color="secondary" title={translate('labels.cancel')} onPress={() => navigation.goBack()} />
    </>
  );
}
