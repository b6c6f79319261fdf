import { useState } from 'react';
import type { ProfileChanges } from '#/api/back-office/profile';
import { changeProfile, getProfileAfresh } from '#/api/player/change-profile';
import type { TranslationKey } from '#/constants/translation-keys';
import { translate } from '#/core/translation/i18n';
import { OptionsList } from '#/ui/inputs/OptionsList';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';
import { headline } from './headline';
import type { StepProps } from './step-props';

interface Props extends Omit<StepProps, 'step'> {
  question: TranslationKey;
  options?: readonly { label: string; value: string }[];
  toChanges: (value: string) => ProfileChanges;
}

/** One answer out of the operator's list, for the player's profile. Where the list is empty, nobody is kept by it. */
export function ChoiceStep({ question, options = [], toChanges, isBusy, pass }: Props) {
  const [chosen, setChosen] = useState('');
  const save = async () => {
    if (!chosen) return true;
    if (!(await changeProfile(toChanges(chosen)))) return false;
    // The next step goes by this answer.
    await getProfileAfresh();
    return true;
  };

  return (
    <RegulatoryStepModal
      headlineHtml={translate(question)}
      headlineBaseStyles={headline}
      isLoading={isBusy}
      buttonProps={{
        title: translate('labels.continue'),
        disabled: !chosen && options.length > 0,
        onPress: () => pass(save),
      }}
    >
      <OptionsList
        options={options.map(({ label, value }) => ({
          title: label,
          checked: value === chosen,
          onPress: () => setChosen(value),
        }))}
      />
    </RegulatoryStepModal>
  );
}
