import type { RefObject } from 'react';
import type { View } from 'react-native';
import { shareImage } from '@/platform/shareImage';
import { captureView } from '@/platform/snapshot';
import { logError } from '@/utils/logError';

export const logShareError = (error: unknown) => logError('Error sharing:', error);

/** Shares a picture of the card. `onCaptured` is called once the card is no longer needed. */
export async function shareBadge(
  card: RefObject<View | null>,
  message: string,
  onCaptured: () => void,
): Promise<void> {
  try {
    const image = await captureView(card).finally(onCaptured);
    await shareImage({ image, name: 'milestone', message });
  } catch (error) {
    logShareError(error); // also when the user has closed the share sheet
  }
}
