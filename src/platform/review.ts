import { isAvailableAsync, requestReview as requestStoreReview } from 'expo-store-review';

/** Asks the store for its rating dialog; the system decides whether it really shows. */
export async function requestReview(): Promise<void> {
  if (await isAvailableAsync()) await requestStoreReview();
}
