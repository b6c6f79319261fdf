import type { ReactNode } from 'react';
import { OcrCheckStepScreen } from './document-check/OcrCheckStepScreen';
import { BusinessDetailsStepScreen } from './steps/BusinessDetailsStepScreen';
import { IndustryStepScreen } from './steps/IndustryStepScreen';
import { NewRegulationStepScreen } from './steps/NewRegulationStepScreen';
import { OccupationStepScreen } from './steps/OccupationStepScreen';
import { PendingReviewStepScreen } from './steps/PendingReviewStepScreen';
import { PepAndSanctionStepScreen } from './steps/PepAndSanctionStepScreen';
import { SetLimitsStepScreen } from './steps/SetLimitsStepScreen';
import type { StepProps } from './steps/step-props';

interface StepScreen {
  Screen: (props: StepProps) => ReactNode;
  canBeLeft?: boolean;
}

/** By the names of the steps. */
export const STEP_SCREENS: Partial<Record<string, StepScreen>> = {
  NewRegulationStepModal: { Screen: NewRegulationStepScreen },
  PepAndSanctionStepModal: { Screen: PepAndSanctionStepScreen },
  IndustryStepModal: { Screen: IndustryStepScreen },
  OccupationStepModal: { Screen: OccupationStepScreen },
  BusinessDetailsStepModal: { Screen: BusinessDetailsStepScreen },
  OcrCheckStepModal: { Screen: OcrCheckStepScreen, canBeLeft: true },
  PendingReviewStepModal: { Screen: PendingReviewStepScreen },
  SetLimitsStepModal: { Screen: SetLimitsStepScreen, canBeLeft: true },
};
