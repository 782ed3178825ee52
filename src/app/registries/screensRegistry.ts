/** Each screen by its name, loaded when it is first asked for. */
export const screensRegistry = {
  LandingScreen: async () => (await import('@/screens/auth/landing/LandingScreen')).LandingScreen,
};
