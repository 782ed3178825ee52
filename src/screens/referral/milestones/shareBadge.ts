import type { RefObject } from 'react';
import type { View } from 'react-native';
import { shareImage } from '@/platform/shareImage';
import { captureView } from '@/platform/snapshot';
import { logError } from '@/utils/logError';

const logShareError = (error: unknown) => logError('Error sharing:', error);

/** Resolves with nothing if the picture can't be taken. */
export async function captureCard(card: RefObject<View | null>): Promise<string | undefined> {
  try {
    return await captureView(card);
  } catch (error) {
    logShareError(error);
    return undefined;
  }
}

/** Closing the share sheet is logged like a failure. */
export const shareBadge = (image: string, message: string): Promise<void> =>
  shareImage({ image, name: 'milestone', message }).catch(logShareError);
