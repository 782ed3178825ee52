import { createEmitter } from '@/utils/createEmitter';

/** Of the `Touchable` that was pressed last: the time, and its middle from the top of the window. */
export const lastPress: { at: number; y?: number } = { at: 0 };

/** Whoever presses something sees the app: nothing covers it. */
export const presses = createEmitter<void>();
