import { createEmitter } from '@/utils/createEmitter';

/** The longest time between the taps of a double tap. */
export const DOUBLE_TAP_MS = 500;

/** How far apart the taps of a double tap may be, in points. */
const DOUBLE_TAP_DISTANCE = 30;

export const lastPress: {
  /** When the app was last touched, by `performance.now()`: the clock may be set back. */
  at: number;
  /** Where the app was last touched, in points from the window's corner. */
  place: { x: number; y: number };
  /** The middle of the `Touchable` that was pressed last, in points from the top of the window. */
  y?: number;
} = { at: Number.NEGATIVE_INFINITY, place: { x: 0, y: 0 } };

const wasJustPressed = () => performance.now() - lastPress.at < DOUBLE_TAP_MS;

let isRepeated = false;

export function notePress({ nativeEvent }: { nativeEvent: { pageX: number; pageY: number } }) {
  const { x, y } = lastPress.place;
  const { pageX, pageY } = nativeEvent;
  isRepeated = wasJustPressed() && Math.hypot(pageX - x, pageY - y) < DOUBLE_TAP_DISTANCE;
  lastPress.at = performance.now();
  lastPress.place = { x: pageX, y: pageY };
}

/** For controls that may have moved under the finger: whether this is the second tap on one place. */
export const isSecondTap = (): boolean => isRepeated && wasJustPressed();

/** Whoever presses something sees the app: nothing covers it. */
export const presses = createEmitter<void>();
