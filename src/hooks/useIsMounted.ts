import { type RefObject, useEffect, useRef } from 'react';

/** Whether the screen is still there, for whoever waits for an answer. */
export function useIsMounted(): Readonly<RefObject<boolean>> {
  const isOpen = useRef(true);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );
  return isOpen;
}
