/**
 * The parameters that each screen takes. They may hold functions and the user's data: they stay in
 * memory, out of the browser's address and out of analytics.
 */
export type RouteParams = {
  LandingScreen: undefined;
  LoginScreen: { navigatedFrom?: string } | undefined;
  HomeScreen: undefined;
  Profile: undefined;
  ShowcaseScreen: undefined;
};

export type RouteName = keyof RouteParams;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
