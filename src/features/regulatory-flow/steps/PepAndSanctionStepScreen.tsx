import { useState } from 'react';
import { changeProfile } from '#/api/player/change-profile';
import { USER_TAGS } from '#/constants/bonuses';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { service } from '#/core/services';
import { getState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { OptionsList } from '#/ui/inputs/OptionsList';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';
import { markStepPassed } from '../mark-step-passed';
import { headline } from './headline';
import type { StepProps } from './step-props';

/** Asks whether the player is politically exposed. A yes must never get lost: it is written before anything else. */
export function PepAndSanctionStepScreen({ step, isBusy, pass }: StepProps) {
  const [isExposed, setIsExposed] = useState(false);
  const [isConfirmed, setIsConfirmed] = useState(false);

  const submit = () =>
    pass(async () => {
      const isFullMatch = Boolean(selectFeatureFlags(getState())?.temp_pep_full_match);
      let isStored = true;
      if (isFullMatch) {
        const pepAndSanctionDetails = { flag: isExposed, category: 'PEP', program: null } as const;
        isStored = await changeProfile({ pepAndSanctionDetails });
      }
      if (isExposed) {
        const tag = isFullMatch ? USER_TAGS.PEP_FULL_MATCH : USER_TAGS.PEP_REVIEW;
        if (!(await markStepPassed({ componentTags: [tag] }))) return false;
      }
      const isPassed = isStored && (await markStepPassed(step));
      if (isExposed && isFullMatch) await service('user')?.logout().catch(voidFn);
      return isPassed;
    });

  const ask = () => {
    setIsConfirmed(true);
    ConfirmationModal.show({
      name: 'PepConfirmation',
      description: translate('generic.pepAreYouSureMessage'),
      buttonsDirection: 'row',
      buttons: [
        { title: translate('labels.yes'), onPress: submit },
        { title: translate('labels.no'), onPress: () => setIsExposed(false) },
      ],
    });
  };

  return (
    <RegulatoryStepModal
      headlineHtml={translate('generic.ontarioPepAndSanctionInfo')}
      headlineBaseStyles={headline}
      isLoading={isBusy}
      buttonProps={{
        title: translate('labels.continue'),
        onPress: isExposed && !isConfirmed ? ask : submit,
      }}
    >
      <OptionsList
        options={[
          { title: translate('labels.yes'), checked: isExposed, onPress: () => setIsExposed(true) },
          { title: translate('labels.no'), checked: !isExposed, onPress: () => setIsExposed(false) },
        ]}
      />
    </RegulatoryStepModal>
  );
}
