import { BriteAmountSelectorView, type SelectorLook } from './BriteAmountSelectorView';
import { type AmountSelection, useBriteAmountSelector } from './use-brite-amount-selector';

/** The one control with which a player chooses the amount of a payment by bank, and begins it. */
export const BriteAmountSelector = (props: AmountSelection & SelectorLook) => (
  <BriteAmountSelectorView {...props} {...useBriteAmountSelector(props)} />
);
