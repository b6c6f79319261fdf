import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import {
  type SubscriptionPreferences,
  useUpdateSubscriptionPreferencesMutation,
} from '#/api/back-office/profile';
import { settle } from '#/api/pipeline/send-once';
import { useSubscriptionPreferences } from '#/api/player/use-profile';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { FormSwitch } from '#/ui/inputs/FormSwitch';
import { LineActivityIndicator } from '#/ui/inputs/LineActivityIndicator';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

type Preference = keyof SubscriptionPreferences;

const CHANNELS = [
  { preference: 'emailSubscribed', title: 'labels.email' },
  { preference: 'mobileSubscribed', title: 'labels.sms' },
] as const;

/** What the operator may send to the player. */
export function CommunicationScreen() {
  const preferences = useSubscriptionPreferences();
  return (
    <ModalLayout testID="CommunicationScreen-root">
      <View style={styles.progress}>{preferences.isFetching && <LineActivityIndicator />}</View>
      {preferences.isLoading ? <Loader /> : <Channels {...preferences} />}
    </ModalLayout>
  );
}

function Channels({ data, isError, isFetching, refetch }: ReturnType<typeof useSubscriptionPreferences>) {
  const [update, { isLoading: isSaving }] = useUpdateSubscriptionPreferencesMutation();
  const [changed, setChanged] = useState<Preference>();
  if (isError || data?.status !== 'SUCCESS') return <ErrorScreen />;

  // The switch turns when the back office has taken the change.
  const toggle = async (preference: Preference) => {
    setChanged(preference);
    const isWanted = !data[preference];
    const outcome = await settle(await update({ [preference]: isWanted }), async () => {
      const held = await refetch();
      return held.isSuccess && held.data[preference] === isWanted;
    });
    if (outcome === 'done') Toast.success({ title: translate('generic.subscriptionUpdated') });
    else Toast.error({ title: translate('errors.somethingWentWrong') });
  };

  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={false} onRefresh={refetch} colors={[AppColors.primary]} />}
      contentContainerStyle={styles.content}
    >
      <Text style={[formStyles.text, styles.description]}>
        {translate('settings.communicationDescription')}
      </Text>
      {CHANNELS.map(({ preference, title }) => (
        <FormSwitch
          key={preference}
          testID={`CommunicationScreen-${preference}-switch`}
          title={translate(title)}
          value={Boolean(data[preference])}
          loading={isSaving && changed === preference}
          disabled={isFetching || isSaving}
          onChange={() => toggle(preference)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  progress: { height: scale(2), justifyContent: 'flex-end' },
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(20) },
  description: { fontWeight: '600', marginBottom: scale(10) },
});
