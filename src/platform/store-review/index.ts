import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's own question for a rating, over the app. It does not tell whether the player rated. */
export const storeReview = { isAvailable: isAvailableAsync, request: requestReview };
