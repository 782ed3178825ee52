import { useState } from 'react';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useReducedMotion } from '@/platform/views/useReducedMotion';

/** Pauses autoplay while the view is pressed, focused or covered, or when reduced motion is on. */
export function useAutoplayPause() {
  const reducedMotion = useReducedMotion() ?? false;
  const isCovered = useIsCovered();
  const [isHeld, setHeld] = useState(false);
  const [isFocused, setFocused] = useState(false);

  const hold = () => setHeld(true);
  const release = () => setHeld(false);
  return {
    isPaused: reducedMotion || isHeld || isFocused || isCovered,
    handlers: {
      // Native sends touch events; browsers also send pointer events, which cover the mouse.
      onTouchStart: hold,
      onTouchEnd: release,
      onTouchCancel: release,
      onPointerDown: hold,
      onPointerUp: release,
      onPointerLeave: release,
      onPointerCancel: release,
      // Otherwise a click would leave the view focused, and a drag would pick up its image.
      onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
      onFocus: () => setFocused(true),
      onBlur: () => setFocused(false),
    },
  };
}
