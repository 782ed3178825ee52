import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorBoundary } from '@/components/common/ErrorBoundary';
import { watchOtherTabs } from '@/http/otherTabs';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { updateSource } from '@/platform/updateSource';
import { AnalyticsService } from '@/services/AnalyticsService';
import { currentUserId } from '@/services/journal/entries';
import type { RouteName } from '@/services/routeParams';
import { setLocked } from '@/services/session/access';
import { BiometricsService } from '@/services/session/BiometricsService';
import { endSession } from '@/services/session/endSession';
import { confirmSignOut } from '@/services/session/signOut';
import { isSandbox } from '@/settings/build';
import { dropCachedLists } from '@/store/rootReducer';
import { clearSession } from '@/store/session';
import { store, useAppSelector } from '@/store/store';
import { ThemeProvider } from '@/theme/ThemeContext';
import { BiometricModal } from './BiometricModal';
import { MyStack } from './MyStack';
import { restoreSession } from './restoreSession';
import { preloadHome } from './routes';
import { Splash } from './Splash';

/** Duration of the lock screen's slide-out animation. */
const UNLOCK_ANIMATION_MS = 800;

/** Sandbox web builds serve the component showcase at /components. */
const opensShowcase = isSandbox && globalThis.location?.pathname === '/components';

function initialRouteFor(isSignedIn: boolean): RouteName {
  if (opensShowcase) return 'ShowcaseScreen';
  return isSignedIn ? 'HomeScreen' : 'LandingScreen';
}

/** The data that crashed a screen may be in a persisted list and would crash it on every launch. */
const clearCachedLists = () => store.dispatch(dropCachedLists());

export function App() {
  const isSignedIn = useAppSelector(({ session }) => Boolean(session.session?.token));
  const [isLoading, setIsLoading] = useState(true);
  const [sensor, setSensor] = useState('');
  const [lock, setLock] = useState<'closed' | 'opening' | 'open'>('open');

  // The user logged out, or the session expired behind the lock.
  if (lock === 'closed' && !isSignedIn) setLock('open');

  const openLock = () => {
    setLock('opening');
    setTimeout(() => setLock('open'), UNLOCK_ANIMATION_MS);
  };

  const unlock = async () => {
    const { success } = await BiometricsService.check();
    if (success) return openLock();
    // Who has just forbidden the app to use Face ID needs the passcode.
    const type = await BiometricsService.getSensorType();
    if (type) setSensor(type);
  };

  const logOut = () =>
    confirmSignOut({
      finish: () => endSession(() => setTimeout(NavigationService.reset, UNLOCK_ANIMATION_MS)),
    });

  const start = useEffectEvent(async () => {
    const hasUser = !opensShowcase && (await restoreSession());
    watchOtherTabs({ userId: currentUserId, restart: updateSource.restart });
    const homeIsLoaded = hasUser && preloadHome();
    const type = hasUser ? await BiometricsService.getSensorType() : '';
    await homeIsLoaded; // behind the splash screen, so that no second spinner follows it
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
      <ErrorBoundary onError={clearCachedLists}>
        {/* Remounted after a caught error, so the initial route follows the session. */}
        <MyStack initialRouteName={initialRouteFor(isSignedIn)} />
      </ErrorBoundary>
      {/* Outside the boundary: a remount would briefly expose the app. */}
      <BiometricModal
        visible={lock === 'closed'}
        biometryType={sensor}
        onAuthenticate={unlock}
        onLogout={logOut}
      />
    </ThemeProvider>
  );
}
