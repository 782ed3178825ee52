import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { modelName } from 'expo-device';
import { Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export interface DeviceInfo {
  appVersion: string;
  /** As the system reports it: the API level (a number) on Android, the version string on iOS. */
  osVersion: number | string;
  model: string;
  /** A notch or a dynamic island. */
  hasNotch: boolean;
  /** The web view's on iOS, the system HTTP client's on Android. */
  userAgent(): Promise<string>;
}

const PLAIN_STATUS_BAR_HEIGHT = 24;
const topInset = initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0;

export const deviceInfo: DeviceInfo = {
  appVersion: nativeApplicationVersion ?? '',
  osVersion: Platform.Version,
  model: modelName ?? '',
  hasNotch: topInset > PLAIN_STATUS_BAR_HEIGHT,
  userAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
};
