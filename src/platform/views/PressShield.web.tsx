import type { ReactNode } from 'react';
import { DOUBLE_TAP_MS, isSamePlace, lastPress, notePress } from '../lastPress';

/** The last are cards that repeat one of their buttons. */
const CONTROLS =
  '[role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch], [aria-hidden=true][tabindex]';

/** Taps and swipes go to what is around a control, which does nothing or scrolls. */
const rule = document.createElement('style');
rule.textContent = `:is(${CONTROLS}) { pointer-events: none !important }`;

/** A pointer that is elsewhere by now won't repeat the last press. */
let isElsewhere = false;
let timer: ReturnType<typeof setTimeout>;

export function ignoreSecondTap(): void {
  if (isElsewhere) return;
  document.head.append(rule);
  clearTimeout(timer);
  timer = setTimeout(() => rule.remove(), DOUBLE_TAP_MS);
}

export const isPressIgnored = (): boolean => rule.isConnected;

/** Presses in a frame aren't reported, so the next one may be anywhere. */
let isPlaceKnown = true;
window.addEventListener('blur', () => {
  isPlaceKnown = false;
  isElsewhere = false;
});

function followPointer({ pageX, pageY }: PointerEvent): void {
  isElsewhere = isPlaceKnown && !isSamePlace({ x: pageX, y: pageY }, lastPress.place);
  if (isElsewhere) rule.remove();
}
window.addEventListener('pointermove', followPointer, true);
window.addEventListener(
  'pointerdown',
  (event) => {
    followPointer(event);
    notePress({ nativeEvent: event });
    isPlaceKnown = true;
    isElsewhere = false;
  },
  true,
);

export const PressShield = ({ children }: { children: ReactNode }) => children;
