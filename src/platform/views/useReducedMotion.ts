import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the system's reduce motion setting is on. Undefined until it has been read. */
export function useReducedMotion(): boolean | undefined {
  const [isReduced, setIsReduced] = useState<boolean>();
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced, () => setIsReduced(false));
  }, []);
  return isReduced;
}
