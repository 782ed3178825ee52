import { useEffect, useRef } from 'react';
import { announce } from '@/platform/announce';

/**
 * Lets screen readers speak the units after a press on a button beside their field. Call the function that
 * it returns at each press. What is typed into the field, they speak by themselves.
 */
export function useSpokenUnits(units: string | number): () => void {
  const isPressed = useRef(false);
  useEffect(() => {
    if (isPressed.current) announce(Number(units) === 1 ? '1 unit' : `${units} units`);
    isPressed.current = false;
  }, [units]);
  return () => {
    isPressed.current = true;
  };
}
