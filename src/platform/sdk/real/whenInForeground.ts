import { AppState } from 'react-native';

/** From the background neither system opens a checkout, and neither says so. */
export const whenInForeground = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
