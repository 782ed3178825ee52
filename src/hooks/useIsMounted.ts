import { type RefObject, useEffect, useRef } from 'react';

/** A ref that turns false on unmount, for checking after an async call. */
export function useIsMounted(): Readonly<RefObject<boolean>> {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true; // Fast Refresh runs the clean-up, then the effect again
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
