import {
  AppState,
  DeviceEventEmitter,
  NativeEventEmitter,
  Platform,
  type TurboModule,
  TurboModuleRegistry,
} from 'react-native';
import { onNextPress } from '../../lastPress';
import type { UpswingSdk } from '../upswingSdk';

interface UpswingSdkModule extends TurboModule {
  success(upswingUserId: string, guestSessionToken: string): void;
  failure(message: string): void;
  upswingLogout(): void;
  // Android only
  invokeUpswing(address: string): void;
  getAaid(): Promise<string>;
  // iOS only
  launchUpswing(): void;
  launchUpswingViaDeeplink(address: string): void;
  getIDFV(callback: (id: string) => void): void;
  addListener(event: string): void;
  removeListeners(count: number): void;
}

const native = TurboModuleRegistry.getEnforcing<UpswingSdkModule>('UpswingSdkModule');
const isAndroid = Platform.OS === 'android';
const events = isAndroid ? DeviceEventEmitter : new NativeEventEmitter(native);

/** The module doesn't say when the user leaves it. Our own screen is paused while it is open. */
function waitForReturn(): Promise<void> {
  return new Promise((resolve) => {
    let hasLeft = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') hasLeft = true;
      else if (hasLeft) {
        subscription.remove();
        resolve();
      }
    });
  });
}

export const upswingSdk: UpswingSdk = {
  async open(address) {
    if (isAndroid) {
      const isBack = waitForReturn();
      native.invokeUpswing(address);
      return isBack;
    }
    if (address) native.launchUpswingViaDeeplink(address);
    else native.launchUpswing();
    // iOS shows the partner's pages over ours, which are not paused. Whoever presses something here is back.
    return new Promise((resolve) => onNextPress(resolve));
  },
  onApiCall(listener) {
    const subscription = events.addListener('upswingApiCall', () => listener());
    return () => subscription.remove();
  },
  success: (upswingUserId, guestSessionToken) => native.success(upswingUserId, guestSessionToken),
  failure: (message) => native.failure(message),
  logout: () => native.upswingLogout(),
  deviceId: async () =>
    isAndroid ? native.getAaid() : new Promise((resolve) => native.getIDFV(resolve)),
};
