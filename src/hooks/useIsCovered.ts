import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether another screen covers this one. Unlike `useIsFocused`, it works outside a navigator. */
export function useIsCovered(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stopFocus = navigation?.addListener('focus', onChange);
    const stopBlur = navigation?.addListener('blur', onChange);
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() === false);
}
