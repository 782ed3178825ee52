import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the person has asked the phone for less motion. Undefined until it has answered. */
export function useReducedMotion(): boolean | undefined {
  const [isReduced, setIsReduced] = useState<boolean>();
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced, () => setIsReduced(false));
  }, []);
  return isReduced;
}
