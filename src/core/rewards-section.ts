import { signal } from '@preact/signals-core';

/** Whether the dashboard has no rewards to show; it tells so once it knows. */
export const isRewardsSectionEmpty = signal(false);
