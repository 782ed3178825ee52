import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Tells whether the store's own question was shown; what the user answers stays with the store. */
export async function requestStoreReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) throw new Error('This phone has no store to review the app in.');
  await requestReview();
  return true;
}
