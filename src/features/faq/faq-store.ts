import { signal } from '@preact/signals-core';
import { useSignalValue } from '#/core/signals';

const searchTermSignal = signal('');

export const setSearchTerm = (searchTerm: string) => {
  searchTermSignal.value = searchTerm;
};

/** What the player looks for, exactly as typed; while there is something, it stands in place of the categories. */
export const useFaqStore = () => ({ searchTerm: useSignalValue(searchTermSignal), setSearchTerm });
