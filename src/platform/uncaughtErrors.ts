import { Platform } from 'react-native';

const START_MS = 10_000;

/**
 * An error in a press or a timer would end the app on iOS, and on Android leave a white page for good.
 * Browsers only log it, and so do phones from here on. Errors while rendering have their own page.
 */
export function surviveErrors(): void {
  if (Platform.OS === 'web') return;
  // Until then it has to end the app, or an update that fails at its start would never be replaced.
  setTimeout(() => {
    const report = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error) => report(error, false));
  }, START_MS);
}
