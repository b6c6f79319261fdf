import { signal } from '@preact/signals-core';
import { useSignalValue } from '#/core/signals';

const isExpandedSignal = signal(false);

const setIsExpanded = (isExpanded: boolean) => {
  isExpandedSignal.value = isExpanded;
};
const togglePanel = () => setIsExpanded(!isExpandedSignal.value);

/** Whether the jackpots are open over the game; a button that is no part of them opens them. */
export const useJackpotDrawerStore = () => ({
  isExpanded: useSignalValue(isExpandedSignal),
  setIsExpanded,
  togglePanel,
});
