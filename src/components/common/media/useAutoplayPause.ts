import { useState } from 'react';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useReducedMotion } from '@/platform/views/useReducedMotion';
import { useScreenReader } from '@/platform/views/useScreenReader';

/**
 * Pauses autoplay while the view is pressed, focused or covered, and for users of a screen reader or of
 * reduced motion.
 */
export function useAutoplayPause() {
  const reducedMotion = useReducedMotion() ?? false;
  const isReadAloud = useScreenReader(); // phones don't tell where its focus is
  const isCovered = useIsCovered();
  // When a browser scrolls, the pointer is cancelled, and the touch goes on.
  const [isTouched, setTouched] = useState(false);
  const [isPointedAt, setPointedAt] = useState(false);
  const [isFocused, setFocused] = useState(false);

  const endTouch = () => setTouched(false);
  const endPointer = () => setPointedAt(false);
  return {
    isPaused: reducedMotion || isReadAloud || isTouched || isPointedAt || isFocused || isCovered,
    handlers: {
      // Native sends touch events; browsers also send pointer events, which cover the mouse.
      onTouchStart: () => setTouched(true),
      onTouchEnd: endTouch,
      onTouchCancel: endTouch,
      onPointerDown: () => setPointedAt(true),
      onPointerUp: endPointer,
      onPointerLeave: endPointer,
      onPointerCancel: endPointer,
      // Otherwise a click would leave the view focused, and a drag would pick up its image.
      onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
      onFocus: () => setFocused(true),
      onBlur: () => setFocused(false),
    },
  };
}
