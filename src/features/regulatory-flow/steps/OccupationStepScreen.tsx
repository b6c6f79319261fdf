import { useUserProfile } from '#/api/player/use-profile';
import { selectStaticIndustriesList, selectStaticOccupationsList } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { ChoiceStep } from './ChoiceStep';
import type { StepProps } from './step-props';

/** The occupations of the player's industry. */
export function OccupationStepScreen(props: StepProps) {
  const profile = useUserProfile();
  const industries = useAppSelector(selectStaticIndustriesList);
  const occupations = useAppSelector(selectStaticOccupationsList);
  // It was asked for first, if there was a choice. An empty list would let the player pass without an answer.
  if (profile && !profile.industry && industries?.length)
    throw new Error('The player has an industry that the profile does not say');
  return (
    <ChoiceStep
      {...props}
      isBusy={props.isBusy || !profile}
      question="generic.occupationStepTitle"
      options={occupations?.[profile?.industry ?? '']}
      toChanges={(occupation) => ({ occupation })}
    />
  );
}
