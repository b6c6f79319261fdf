import type { CustomFlowStep } from '#/constants/regulatory-steps';

export interface StepProps {
  step: CustomFlowStep;
  /** While an answer is being written. */
  isBusy: boolean;
  /** Writes the answer and, once the back office has it, leads on. False keeps the player on the step. */
  pass: (write: () => Promise<boolean>) => void;
}
