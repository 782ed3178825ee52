import { BackHandler } from 'react-native';

/** The newest listener is asked first; one that returns true keeps the press from the others. */
export function onHardwareBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
