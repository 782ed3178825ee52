import sdk from 'react-native-appsflyer';
import type { AppsFlyer } from '../appsFlyer';

export const appsFlyer: AppsFlyer = {
  async start(options) {
    // In debug mode it writes every event to the phone's log, with the user's e-mail and number.
    await sdk.initSdk({ ...options, isDebug: options.isDebug && __DEV__ });
  },
  async logEvent(name, values) {
    await sdk.logEvent(name, values);
  },
  onInstallConversionData: (listener) => sdk.onInstallConversionData(listener),
  onAppOpenAttribution: (listener) => sdk.onAppOpenAttribution(listener),
};
