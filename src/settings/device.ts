/** Which phone a browser build stands for. */
export const BROWSER_PLATFORM: 'android' | 'ios' =
  process.env.EXPO_PUBLIC_BROWSER_PLATFORM === 'ios' ? 'ios' : 'android';
