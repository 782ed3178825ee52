import { useState } from 'react';
import { useReducedMotion } from '@/platform/views/useReducedMotion';

/** Whether a person is holding a view, is in it by keyboard, or wants no movement at all. */
export function useAutoplayPause() {
  const wantsLessMotion = useReducedMotion() ?? false;
  const [isHeld, setHeld] = useState(false);
  const [isFocused, setFocused] = useState(false);

  const hold = () => setHeld(true);
  const letGo = () => setHeld(false);
  return {
    isPaused: wantsLessMotion || isHeld || isFocused,
    handlers: {
      // Phones tell of fingers, browsers of these and of the mouse.
      onTouchStart: hold,
      onTouchEnd: letGo,
      onTouchCancel: letGo,
      onPointerDown: hold,
      onPointerUp: letGo,
      onPointerLeave: letGo,
      onPointerCancel: letGo,
      // Else a press would focus the view for good, and drag a picture out of it.
      onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
      onFocus: () => setFocused(true),
      onBlur: () => setFocused(false),
    },
  };
}
