import { BackHandler } from 'react-native';

/** The newest listener is called first; returning true consumes the press. */
export function onHardwareBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
