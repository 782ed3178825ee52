import { navigationRef } from '@/platform/navigation';
import {
  handlePushNotification,
  hideNotification,
  type InAppNotification,
  markAsRead,
  selectNotifications,
  selectShowNotification,
  showNotification,
} from '@/store/pushNotifications';
import { store } from '@/store/store';

interface Params {
  /** The tab of the home screen. */
  segment?: string;
}

interface ActiveScreen {
  screen: string;
  params: Params;
}

/** Trigger names that map to a tab of the home screen. */
const TABS = new Map([
  ['HomeScreen', 'home'],
  ['UnlistedEquityScreen', 'unlistedEquities'],
  ['PortfolioScreen', 'portfolio'],
  ['FDLandingScreen', 'fd'],
  ['MldAssetsListing', 'bonds'],
  ['BondsListing', 'bonds'],
]);

/** Lets the user see the screen before a notification covers it. */
const SHOW_DELAY_MS = 1000;

const tabOf = (params: Params) => params.segment || 'home';

/** The last screen reported to `onStateChange`. */
let currentScreen: string | undefined;

/** Shows the notification after a delay, unless the user has left the screen or dismissed it. */
function scheduleShow(record: InAppNotification, { screen, params }: ActiveScreen): void {
  setTimeout(() => {
    const current = NotificationManagerService.getCurrentScreen();
    const isOnScreen =
      current?.screen === screen &&
      (!current.params.segment || current.params.segment === tabOf(params));
    const isListed = selectNotifications(store.getState()).some(({ id }) => id === record.id);
    if (isOnScreen && isListed) store.dispatch(showNotification(record));
  }, SHOW_DELAY_MS);
}

/** Shows pending notifications, each only on its trigger screen. */
export const NotificationManagerService = {
  getCurrentScreen(): ActiveScreen | null {
    const route = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;
    return route ? { screen: route.name, params: route.params ?? {} } : null;
  },

  shouldShowNotification({ isRead, data }: InAppNotification): boolean {
    const current = NotificationManagerService.getCurrentScreen();
    if (isRead || !current) return false;
    const trigger = data.triggerScreen ?? '';
    const tab = TABS.get(trigger);
    if (tab === undefined) return current.screen === trigger;
    return current.screen === 'HomeScreen' && tabOf(current.params) === tab;
  },

  /** Shows the newest unread notification for this screen, unless one is already visible. */
  checkNotificationsForScreen(screen: string, params: Params = {}): void {
    const state = store.getState();
    if (!screen || selectShowNotification(state)) return;
    const isForScreen = ({ triggerScreen = '' }: InAppNotification['data']) =>
      screen === 'HomeScreen'
        ? TABS.get(triggerScreen) === tabOf(params)
        : triggerScreen === screen;
    const record = selectNotifications(state).find(
      ({ isRead, data }) => !isRead && isForScreen(data),
    );
    if (record) scheduleShow(record, { screen, params });
  },

  onStateChange(state?: { routes?: readonly { name: string; params?: object }[] }): void {
    const route = state?.routes?.at(-1);
    if (!route?.name) return;
    const params: Params = route.params ?? {};
    const isNewScreen = route.name !== currentScreen;
    if (isNewScreen) {
      currentScreen = route.name;
      store.dispatch(hideNotification());
    }
    if (isNewScreen || (route.name === 'HomeScreen' && params.segment)) {
      NotificationManagerService.checkNotificationsForScreen(route.name, params);
    }
  },

  /** Handles a notification received in the foreground. It replaces any that is visible. */
  onNewNotification(record: InAppNotification): void {
    const current = NotificationManagerService.getCurrentScreen();
    void store.dispatch(handlePushNotification(record));
    if (current && NotificationManagerService.shouldShowNotification(record))
      scheduleShow(record, current);
  },

  markNotificationAsRead: (id: string) => store.dispatch(markAsRead(id)),
  hideCurrentNotification: () => store.dispatch(hideNotification()),
};
