/** The platform that the browser build simulates. */
export const BROWSER_PLATFORM: 'android' | 'ios' =
  process.env.EXPO_PUBLIC_BROWSER_PLATFORM === 'ios' ? 'ios' : 'android';
