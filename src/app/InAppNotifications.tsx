import { type ComponentType, lazy, Suspense, useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { NotificationManagerService } from '@/services/push/NotificationManagerService';
import { hasAccess, onAccessChange } from '@/services/session/access';
import { selectShowNotification } from '@/store/pushNotifications';
import { useAppSelector } from '@/store/store';

const { getCurrentScreen, checkNotificationsForScreen } = NotificationManagerService;

/** Shows a pending notification for the given screen, by default the current one. */
export function checkNotifications(current = getCurrentScreen()): void {
  if (current) checkNotificationsForScreen(current.screen, current.params);
}

const EmptyComponent = () => null;

const Modal = lazy<ComponentType>(() =>
  import('@/components/engagement/notification/InAppNotificationModal').then(
    ({ InAppNotificationModal }) => ({ default: InAppNotificationModal }),
    () => ({ default: EmptyComponent }), // a failed load (offline) must not crash the app
  ),
);

/** Lets the transition to the foreground finish. */
const FOREGROUND_DELAY_MS = 500;

/** Rendered above all screens. The modal is lazy-loaded with the first notification. */
export function InAppNotifications() {
  const isAllowed = useSyncExternalStore(onAccessChange, hasAccess);
  const isShown = useAppSelector(selectShowNotification);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      const current = getCurrentScreen();
      setTimeout(() => checkNotifications(current), FOREGROUND_DELAY_MS);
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
