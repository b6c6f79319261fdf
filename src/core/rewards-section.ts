import { signal } from '@preact/signals-react';

/** Whether the dashboard has no rewards to show; it tells so once it knows. */
export const isRewardsSectionEmpty = signal(false);
