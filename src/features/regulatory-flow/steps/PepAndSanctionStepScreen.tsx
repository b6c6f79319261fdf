import { useState } from 'react';
import { changeProfile } from '#/api/player/change-profile';
import { getPepConsequences } from '#/api/player/political-exposure';
import { service } from '#/core/services';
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
      const { tags, changes, endsLogin } = getPepConsequences(isExposed);
      const isStored = !changes || (await changeProfile(changes));
      if (!(await markStepPassed({ componentTags: tags }))) return false;
      const isPassed = isStored && (await markStepPassed(step));
      if (endsLogin) await service('user')?.logout().catch(voidFn);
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
