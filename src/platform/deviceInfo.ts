import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { modelName } from 'expo-device';
import { Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export interface DeviceInfo {
  appVersion: string;
  /** On Android the API level, on iOS the version. */
  osVersion: string;
  model: string;
  /** A notch or a dynamic island. */
  hasNotch: boolean;
  /** The one that web pages see. */
  userAgent(): Promise<string>;
}

const PLAIN_STATUS_BAR = 24;
const topInset = initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0;

export const deviceInfo: DeviceInfo = {
  appVersion: nativeApplicationVersion ?? '',
  osVersion: String(Platform.Version),
  model: modelName ?? '',
  hasNotch: topInset > PLAIN_STATUS_BAR,
  userAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
};
