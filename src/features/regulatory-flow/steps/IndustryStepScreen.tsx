import { selectStaticIndustriesList } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { ChoiceStep } from './ChoiceStep';
import type { StepProps } from './step-props';

export const IndustryStepScreen = (props: StepProps) => (
  <ChoiceStep
    {...props}
    question="generic.industryStepTitle"
    options={useAppSelector(selectStaticIndustriesList)}
    toChanges={(industry) => ({ industry })}
  />
);
