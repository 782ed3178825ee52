import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Captures a view as a JPEG. Resolves with its data URI. */
export const captureView = (view: RefObject<View | null>): Promise<string> =>
  captureRef(view, { format: 'jpg', quality: 0.9, result: 'data-uri' });
