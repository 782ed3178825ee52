import { useEffect } from 'react';
import { showToast } from '@/platform/toast';
import type { ButtonSize } from './buttonColors';

/** Sizes may come with remote content, which the compiler can't check. */
export function useSizeCheck(size: ButtonSize | undefined, isKnown: boolean, button: string): void {
  useEffect(() => {
    if (size && !isKnown) showToast('error', `${size} size is not supported in ${button}.`);
  }, [size, isKnown, button]);
}
