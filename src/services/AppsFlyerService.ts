import { appsFlyer } from '@/platform/sdk/appsFlyer';
import { APPSFLYER } from '@/settings/vendors';
import { logError } from '@/utils/logError';

let subscriptions: (() => void)[] = [];

export const AppsFlyerService = {
  init(): void {
    const ignore = () => {};
    subscriptions = [
      appsFlyer.onInstallConversionData(ignore),
      appsFlyer.onAppOpenAttribution(ignore),
    ];
    appsFlyer
      .start({
        devKey: APPSFLYER.devKey,
        appId: APPSFLYER.storeId,
        isDebug: true,
        onInstallConversionDataListener: true,
        onDeepLinkListener: true,
      })
      .catch((error) => logError('Apps Flyer Init (Error):', error));
  },

  logEvent({
    eventName,
    eventData,
  }: {
    eventName: string;
    eventData: Record<string, unknown>;
  }): void {
    appsFlyer.logEvent(eventName, eventData).catch(() => {});
  },

  removeListeners(): void {
    for (const unsubscribe of subscriptions) unsubscribe();
    subscriptions = [];
  },
};
