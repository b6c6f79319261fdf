import { record } from '../record';

/** No store is behind a page. */
export const storeReview = {
  isAvailable: async () => true,
  request: async () => record('store-review', 'request'),
};
