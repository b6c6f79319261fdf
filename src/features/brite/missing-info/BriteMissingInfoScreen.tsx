/*
 * Collects the e-mail address and phone number of a new player, along with the choice of a welcome
 * bonus and of marketing messages. The three hooks hold the state, the sections draw it, and goOn
 * saves it: first the contact details, which must succeed, then the bonus and marketing choices,
 * which may fail without holding the player up. Saving sets isSaved, which releases the duty to
 * stay and then closes the modal and welcomes the player.
 */
import { useEffect, useState } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import { updatePhoneNumber, useUpdateEmail } from '#/api/player/use-contact-details';
import { useMissingInfoMarketing } from '#/api/player/use-missing-info-marketing';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useDuty } from '#/core/navigation/duties';
import { afterNavigation } from '#/core/navigation/root-navigation';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode } from '#/core/utils/strings';
import { voidFn } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { Divider } from '#/ui/theme/Divider';
import { welcomePlayer } from './after-details';
import { MissingInfoBonusesPromoSection } from './MissingInfoBonusesPromoSection';
import { MissingInfoCashbackPromoSection } from './MissingInfoCashbackPromoSection';
import { MissingInfoHeadSection } from './MissingInfoHeadSection';
import { MissingInfoInputSection } from './MissingInfoInputSection';
import { MissingInfoMarketingSection } from './MissingInfoMarketingSection';
import { useMissingInfoInput } from './use-missing-info-input';
import { useMissingInfoPromo } from './use-missing-info-promo';

/** What a player whose account was made by a bank login still has to tell. They stay until it is saved, or log out. */
export function BriteMissingInfoScreen() {
  const input = useMissingInfoInput();
  const promo = useMissingInfoPromo();
  const marketing = useMissingInfoMarketing({ initialValue: true });
  const updateEmail = useUpdateEmail();
  const [isSaved, setIsSaved] = useState(false);
  // Holds the player on the screen while isSaved is false.
  useDuty(!isSaved);

  // Closing waits for the render in which the duty is lifted; closed straight from goOn, the modal
  // would still be held. The welcome follows once the modal is gone.
  useEffect(() => {
    if (isSaved) afterNavigation(() => closeModal('BriteMissingInfoModal')).then(welcomePlayer);
  }, [isSaved]);

  const goOn = () =>
    input.submit(async ({ email, phone, areaCountryCode }) => {
      // Taken before the first request, so it can tell later whether the same player is still
      // logged in.
      const isSameLogin = rememberLogin();
      const callingCode = extractCountryCode(String(areaCountryCode));
      // The steps run in order and stop at the first that fails. The login is checked between
      // them, so that the phone number is not written to another player's account after a change
      // of login. If the e-mail address is saved but the phone number is not, the next press sends
      // both again.
      const isDone =
        (await updateEmail(String(email).trim())) &&
        isSameLogin() &&
        (await updatePhoneNumber(String(phone), callingCode));
      // The second check covers a logout during the phone request; without it the next player
      // would get this one's bonus and marketing choices.
      if (!isDone || !isSameLogin()) return;

      setIsSaved(true);
      // Neither keeps the player waiting.
      promo.handleBonusDrop();
      // By now the screen is closing, so a failure is only logged.
      marketing.handleUpdateSubscriptionPreferences().catch(reportLostChoice);
    });

  const { email, phone } = input.values;
  // An offered bonus must be taken or declined before the button works. While submitting, the
  // button shows as loading rather than disabled.
  const isComplete = input.isComplete && Boolean(email && phone) && promo.isSettled;
  return (
    <FormScreen
      testID="BriteMissingInfoScreen-root"
      trackID="BritePostMissingInfo"
      banner={<MissingInfoHeadSection />}
      footer={
        <Button
          testID="BriteMissingInfoScreen-continue-btn"
          title={translate('labels.continue')}
          color="accent"
          size="lg"
          loading={input.isSubmitting}
          disabled={!isComplete && !input.isSubmitting}
          onPress={goOn}
        />
      }
    >
      <MissingInfoInputSection input={input} />
      <Divider />
      {promo.shouldDisplayCashback && <MissingInfoCashbackPromoSection />}
      {promo.bonus && (
        <MissingInfoBonusesPromoSection
          bonus={promo.bonus}
          isBonusSelected={promo.shouldRetainBonus}
          handleBonusSelection={promo.setShouldRetainBonus}
        />
      )}
      {(promo.shouldDisplayCashback || promo.bonus) && <Divider />}
      <MissingInfoMarketingSection {...marketing.states} />
      <Button
        type="clear"
        title={translate('labels.logout')}
        onPress={() => service('user')?.logout().catch(voidFn)}
      />
    </FormScreen>
  );
}

/**
 * Takes the failure as unknown and keeps it as the third argument of the error, so the cause
 * reaches the log.
 */
const reportLostChoice = (failure: unknown) =>
  getLogger().error(
    new AppError('[Brite] Could not save how offers may come', 'BriteMissingInfoScreenError', failure),
  );
