import { createEmitter } from '@/utils/createEmitter';

/** The longest time between the taps of a double tap. */
export const DOUBLE_TAP_MS = 500;

export interface Place {
  x: number;
  y: number;
}

/** The taps of a double tap hit the same place. One that is further away is meant. */
export const isSamePlace = (a: Place, b: Place): boolean => Math.hypot(a.x - b.x, a.y - b.y) < 40;

export const lastPress: {
  /** When the app was last touched, by `performance.now()`: the clock may be set back. */
  at: number;
  /** Where the app was last touched, in points from the window's corner. */
  place: Place;
  /** The middle of the `Touchable` that was pressed last, in points from the top of the window. */
  y?: number;
} = { at: Number.NEGATIVE_INFINITY, place: { x: 0, y: 0 } };

const wasJustPressed = () => performance.now() - lastPress.at < DOUBLE_TAP_MS;

let isRepeated = false;

export function notePress({ nativeEvent }: { nativeEvent: { pageX: number; pageY: number } }) {
  const place = { x: nativeEvent.pageX, y: nativeEvent.pageY };
  isRepeated = wasJustPressed() && isSamePlace(place, lastPress.place);
  lastPress.at = performance.now();
  lastPress.place = place;
}

/** For controls that may have moved under the finger: whether this is the second tap on one place. */
export const isSecondTap = (): boolean => isRepeated && wasJustPressed();

/** Whoever presses something sees the app: nothing covers it. */
export const presses = createEmitter<void>();

export function onNextPress(act: () => void): void {
  const stop = presses.subscribe(() => {
    stop();
    act();
  });
}
