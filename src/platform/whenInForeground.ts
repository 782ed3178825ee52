import { AppState } from 'react-native';

/** Neither system opens a checkout or another app from the background, and hardly says so. */
export const whenInForeground = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
