import { useEffect, useState } from 'react';
import { DOUBLE_TAP_MS } from '@/platform/lastPress';

/**
 * True for a moment after a form's step has changed. Disable its button meanwhile: the second tap on
 * "Next" would land there, and could send a form unseen.
 */
export function useIsNewStep(step: string | number | boolean): boolean {
  const [last, setLast] = useState({ step, isRecent: false });
  if (step !== last.step) setLast({ step, isRecent: true });
  useEffect(() => {
    if (!last.isRecent) return;
    const timer = setTimeout(() => setLast({ ...last, isRecent: false }), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [last]);
  return last.isRecent;
}
