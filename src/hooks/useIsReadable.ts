import { useEffect, useState } from 'react';
import { DOUBLE_TAP_MS } from '@/platform/lastPress';

/**
 * False until what slides in has been on the screen for a moment. Disable its buttons meanwhile: the
 * second tap on the button that opened it would land there, and confirm what nobody has read.
 */
export function useIsReadable(
  isShown: boolean,
  slideMs: number,
  readingMs = DOUBLE_TAP_MS,
): boolean {
  const [isReadable, setIsReadable] = useState(false);
  if (!isShown && isReadable) setIsReadable(false);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setIsReadable(true), slideMs + readingMs);
    return () => clearTimeout(timer);
  }, [isShown, slideMs, readingMs]);
  return isReadable;
}
