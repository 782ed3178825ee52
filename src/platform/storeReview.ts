import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Returns whether the review prompt was shown. The store doesn't report the user's rating. */
export async function requestStoreReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) throw new Error('This phone has no store to review the app in.');
  await requestReview();
  return true;
}
