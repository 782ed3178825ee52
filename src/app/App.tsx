import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorBoundary } from '@/components/common/ErrorBoundary';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteName } from '@/services/routeParams';
import { setLocked } from '@/services/session/access';
import { BiometricsService } from '@/services/session/BiometricsService';
import { confirmSignOut } from '@/services/session/signOut';
import { isSandbox } from '@/settings/build';
import { dropCachedLists } from '@/store/rootReducer';
import { clearSession } from '@/store/session';
import { store, useAppSelector } from '@/store/store';
import { ThemeProvider } from '@/theme/ThemeContext';
import { BiometricModal } from './BiometricModal';
import { MyStack } from './MyStack';
import { restoreSession } from './restoreSession';
import { Splash } from './Splash';

/** The time in which the lock slides away. */
const UNLOCKING = 800;

/** In the browser, sandbox builds show all components under an address of its own. */
const opensShowcase = isSandbox && globalThis.location?.pathname === '/components';

function firstRouteFor(isSignedIn: boolean): RouteName {
  if (opensShowcase) return 'ShowcaseScreen';
  return isSignedIn ? 'HomeScreen' : 'LandingScreen';
}

/** The record that broke a screen may be in a persisted list, and would break it at every start. */
const forgetLists = () => store.dispatch(dropCachedLists());

export function App() {
  const isSignedIn = useAppSelector(({ session }) => Boolean(session.session?.token));
  const [isLoading, setIsLoading] = useState(true);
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
    const hasUser = !opensShowcase && (await restoreSession());
    const type = hasUser ? await BiometricsService.getSensorType() : '';
    setSensor(type);
    if (type) setLock('closed');
    setIsLoading(false);
    if (type) await unlock();
  });

  useEffect(() => setLocked(isLoading || lock !== 'open'), [isLoading, lock]);

  useEffect(() => {
    start().catch(() => {
      showAlert('', 'unable to retrieve session for this user');
      store.dispatch(clearSession());
      setIsLoading(false);
    });
    AnalyticsService.init();
    return AnalyticsService.unsubscribe;
  }, []);

  if (isLoading) return <Splash />;
  return (
    <ThemeProvider>
      <ErrorBoundary onError={forgetLists}>
        {/* Mounted anew after a caught failure, so its first route follows the session. */}
        <MyStack initialRouteName={firstRouteFor(isSignedIn)} />
      </ErrorBoundary>
      {/* Outside the boundary: mounting it anew would uncover the app for a moment. */}
      <BiometricModal
        visible={lock === 'closed'}
        biometryType={sensor}
        onAuthenticate={unlock}
        onLogout={logOut}
      />
    </ThemeProvider>
  );
}
