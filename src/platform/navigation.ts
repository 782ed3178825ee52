import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

/** For navigating from outside the screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Until the container is ready, actions are no-ops and the current screen is null. */
export const NavigationService = {
  navigationRef,
  reset(): void {
    if (!navigationRef.isReady()) return;
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'LoginScreen' }] }));
  },
  /** Unchecked, for names from links and the server. Screens use the typed `useNavigation`. */
  navigate(name: string, params?: object): void {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
  },
  getCurrentScreen(): string | null {
    return (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || null;
  },
  onReady(): void {},
};
