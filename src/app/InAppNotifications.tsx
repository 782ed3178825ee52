import { type ComponentType, lazy, Suspense, useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { NotificationManagerService } from '@/services/push/NotificationManagerService';
import { hasAccess, onAccessChange } from '@/services/session/access';
import { selectShowNotification } from '@/store/pushNotifications';
import { useAppSelector } from '@/store/store';

const { getCurrentScreen, checkNotificationsForScreen } = NotificationManagerService;

/** Shows what waits for a screen, by default for the one on top. */
export function checkNotifications(shown = getCurrentScreen()): void {
  if (shown) checkNotificationsForScreen(shown.screen, shown.params);
}

const Nothing = () => null;

const Modal = lazy<ComponentType>(() =>
  import('@/components/engagement/notification/InAppNotificationModal').then(
    ({ InAppNotificationModal }) => ({ default: InAppNotificationModal }),
    () => ({ default: Nothing }), // without a connection: no reason to stop the app
  ),
);

/** After the way back into the app has come to rest. */
const RETURN_DELAY = 500;

/** Lies over all screens. Its code is loaded with the first notification. */
export function InAppNotifications() {
  const isAllowed = useSyncExternalStore(onAccessChange, hasAccess);
  const isShown = useAppSelector(selectShowNotification);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      const shown = getCurrentScreen();
      setTimeout(() => checkNotifications(shown), RETURN_DELAY);
    });
    return () => subscription.remove();
  }, []);

  if (!isShown || !isAllowed) return null;
  return (
    <Suspense>
      <Modal />
    </Suspense>
  );
}
