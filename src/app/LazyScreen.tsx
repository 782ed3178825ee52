import { type ComponentType, memo, useEffect, useState } from 'react';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { logError } from '@/utils/logError';

export type LoadScreen = () => Promise<ComponentType>;

const loaded = new Map<LoadScreen, ComponentType>();

/**
 * A screen whose code is fetched when it is first opened. Unlike React's own `lazy` it can try again:
 * a phone loses its connection now and then.
 */
export const LazyScreen = memo(function LazyScreen({ load }: { load: LoadScreen }) {
  const [Screen, setScreen] = useState(() => loaded.get(load));
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (Screen || hasFailed) return;
    load().then(
      (screen) => {
        loaded.set(load, screen);
        setScreen(() => screen);
      },
      (error) => {
        logError('Opening a screen (Error):', error);
        setHasFailed(true);
      },
    );
  }, [Screen, hasFailed, load]);

  if (Screen) return <Screen />;
  return hasFailed ? <FailedView onRetry={() => setHasFailed(false)} /> : <LoadingView />;
});
