import { useEffect, useSyncExternalStore } from 'react';
import { useIsCovered } from '@/hooks/useIsCovered';
import { applications, checkApplication } from './openAccount';

const CHECK_INTERVAL_MS = 15_000;

const latestApplication = () => applications.list()[0];

/** Whether an application is under way. One whose response is lost is checked until it is settled. */
export function usePendingApplication(): boolean {
  const application = useSyncExternalStore(applications.onChange, latestApplication);
  const isCovered = useIsCovered();
  useEffect(() => {
    if (!application || application.isAccepted || isCovered) return;
    const timer = setInterval(() => void checkApplication(application), CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [application, isCovered]);
  return application !== undefined;
}
