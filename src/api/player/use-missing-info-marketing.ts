import { useState } from 'react';
import { useUpdateSubscriptionPreferencesMutation } from '#/api/back-office/profile';

/** Whether the operator may write to the player, as the player is choosing it now. */
export function useMissingInfoMarketing({ initialValue }: { initialValue: boolean }) {
  const [emailSubscribed, setEmailSubscribed] = useState(initialValue);
  const [smsSubscribed, setSmsSubscribed] = useState(initialValue);
  const [update, { isLoading }] = useUpdateSubscriptionPreferencesMutation();

  return {
    states: { emailSubscribed, setEmailSubscribed, smsSubscribed, setSmsSubscribed },
    isSubPrefUpdateLoading: isLoading,
    async handleUpdateSubscriptionPreferences() {
      try {
        await update({ emailSubscribed, mobileSubscribed: smsSubscribed }).unwrap();
      } catch (failure) {
        throw { status: 'subscription-pref-update-failure', meta: failure };
      }
      return { status: 'subscription-pref-update-success' };
    },
  };
}
