import { createEmitter } from '@/utils/createEmitter';

/** The middle of the `Touchable` that was pressed last, in points from the top of the window. */
export const lastPress: { y?: number } = {};

/** Whoever presses something sees the app: nothing covers it. */
export const presses = createEmitter<void>();
