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

interface ShownScreen {
  screen: string;
  params: Params;
}

/** Names that stand for a tab of the home screen. */
const TABS = new Map([
  ['HomeScreen', 'home'],
  ['UnlistedEquityScreen', 'unlistedEquities'],
  ['PortfolioScreen', 'portfolio'],
  ['FDLandingScreen', 'fd'],
  ['MldAssetsListing', 'bonds'],
  ['BondsListing', 'bonds'],
]);

/** Lets people see the screen before something covers it. */
const DELAY = 1000;

const tabOf = (params: Params) => params.segment || 'home';

/** The screen that `onStateChange` has seen last. */
let currentScreen: string | undefined;

/** Unless the user leaves the screen, or closes the notification, before its time has come. */
function showSoon(record: InAppNotification, { screen, params }: ShownScreen): void {
  setTimeout(() => {
    const shown = NotificationManagerService.getCurrentScreen();
    const isThere =
      shown?.screen === screen && (!shown.params.segment || shown.params.segment === tabOf(params));
    const isListed = selectNotifications(store.getState()).some(({ id }) => id === record.id);
    if (isThere && isListed) store.dispatch(showNotification(record));
  }, DELAY);
}

/** Decides when a waiting notification comes on screen: only on the one that it is for. */
export const NotificationManagerService = {
  getCurrentScreen(): ShownScreen | null {
    const route = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;
    return route ? { screen: route.name, params: route.params ?? {} } : null;
  },

  shouldShowNotification({ isRead, data }: InAppNotification): boolean {
    const shown = NotificationManagerService.getCurrentScreen();
    if (isRead || !shown) return false;
    const trigger = data.triggerScreen ?? '';
    const tab = TABS.get(trigger);
    if (tab === undefined) return shown.screen === trigger;
    return shown.screen === 'HomeScreen' && tabOf(shown.params) === tab;
  },

  /** Shows the newest notification that waits for this screen, if nothing else is on show. */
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
    if (record) showSoon(record, { screen, params });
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

  /** For one that has just come, while the app is on screen. It takes the place of any on show. */
  onNewNotification(record: InAppNotification): void {
    const shown = NotificationManagerService.getCurrentScreen();
    void store.dispatch(handlePushNotification(record));
    if (shown && NotificationManagerService.shouldShowNotification(record)) showSoon(record, shown);
  },

  markNotificationAsRead: (id: string) => store.dispatch(markAsRead(id)),
  hideCurrentNotification: () => store.dispatch(hideNotification()),
};
