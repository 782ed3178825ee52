import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorBoundary } from '@/components/common/ErrorBoundary';
import { SESSION_KEY, type Session, storedSession } from '@/http/session';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { AnalyticsService } from '@/services/AnalyticsService';
import { BiometricsService } from '@/services/BiometricsService';
import type { RouteName } from '@/services/routes';
import { confirmSignOut } from '@/services/signOut';
import { isSandbox } from '@/settings/build';
import { loadNotificationsFromStorage } from '@/store/pushNotifications';
import { clearSession, setSession } from '@/store/session';
import { store } from '@/store/store';
import { ThemeProvider } from '@/theme/ThemeContext';
import { BiometricModal } from './BiometricModal';
import { MyStack } from './MyStack';
import { Splash } from './Splash';

/** The time in which the lock slides away. */
const UNLOCKING = 800;

/** In the browser, sandbox builds show all components under an address of its own. */
const opensShowcase = isSandbox && globalThis.location?.pathname === '/components';

/** The signed-in user of the last run. A record that can't be read would keep every request from being sent. */
async function readSession(): Promise<Session | null> {
  try {
    const session = await storedSession();
    return session?.token ? session : null;
  } catch {
    await storage.removeItem(SESSION_KEY);
    return null;
  }
}

export function App() {
  const [firstRoute, setFirstRoute] = useState<RouteName>();
  const [sensor, setSensor] = useState('');
  const [lock, setLock] = useState<'closed' | 'opening' | 'open'>('open');

  const openLock = () => {
    setLock('opening');
    setTimeout(() => setLock('open'), UNLOCKING);
  };

  const unlock = async () => {
    const { success } = await BiometricsService.check();
    if (success) openLock();
  };

  const logOut = () =>
    confirmSignOut({
      showLogin: () => {
        openLock();
        setTimeout(NavigationService.reset, UNLOCKING);
      },
    });

  const start = useEffectEvent(async () => {
    if (opensShowcase) {
      setFirstRoute('ShowcaseScreen');
      return;
    }
    const session = await readSession();
    if (!session) {
      // What the store kept may be older than the device's own record.
      if (store.getState().session.session) store.dispatch(clearSession());
      setFirstRoute('LandingScreen');
      return;
    }
    store.dispatch(setSession(session));
    void store.dispatch(loadNotificationsFromStorage());
    const type = await BiometricsService.getSensorType();
    setSensor(type);
    if (type) setLock('closed');
    setFirstRoute('HomeScreen');
    if (type) await unlock();
  });

  useEffect(() => {
    start().catch(() => {
      showAlert('', 'unable to retrieve session for this user');
      setFirstRoute('LandingScreen');
    });
    AnalyticsService.init();
    return AnalyticsService.unsubscribe;
  }, []);

  if (!firstRoute) return <Splash />;
  return (
    <ThemeProvider>
      <ErrorBoundary>
        <MyStack initialRouteName={firstRoute} isCovered={lock !== 'open'} />
        <BiometricModal
          visible={lock === 'closed'}
          biometryType={sensor}
          onAuthenticate={unlock}
          onLogout={logOut}
        />
      </ErrorBoundary>
    </ThemeProvider>
  );
}
