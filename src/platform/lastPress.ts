import { createEmitter } from '@/utils/createEmitter';

/** The longest time between the taps of a double tap. */
export const DOUBLE_TAP_MS = 500;

export const lastPress: {
  /** When the app was last touched, by `performance.now()`: the clock may be set back. */
  at: number;
  /** The middle of the `Touchable` that was pressed last, in points from the top of the window. */
  y?: number;
} = { at: Number.NEGATIVE_INFINITY };

/** Whoever presses something sees the app: nothing covers it. */
export const presses = createEmitter<void>();
