import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface AppsFlyer {
  start(options: {
    devKey: string;
    /** The App Store id. */
    appId: string;
    isDebug: boolean;
    onInstallConversionDataListener: boolean;
    onDeepLinkListener: boolean;
  }): Promise<void>;
  logEvent(name: string, values: Record<string, unknown>): Promise<void>;
  /** Both listener methods return an unsubscribe function. */
  onInstallConversionData(listener: (data: unknown) => void): () => void;
  onAppOpenAttribution(listener: (data: unknown) => void): () => void;
}

export const appsFlyer: AppsFlyer = standIn<AppsFlyer>('AppsFlyer', realSdks.appsFlyer, {
  async start() {},
  async logEvent(name, values) {
    recordEvent('AppsFlyer', name, values);
  },
  onInstallConversionData: () => () => {},
  onAppOpenAttribution: () => () => {},
});
