import { createEmitter } from '@/utils/createEmitter';
import { simulatedId } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

/** The partner's embedded app, in which fixed deposits are booked. */
export interface UpswingSdk {
  /**
   * Takes a URL in the partner's format for this platform; an empty one opens its home page.
   * Resolves when the user is back in our app.
   */
  open(address: string): Promise<void>;
  /** Fires when the SDK needs credentials. Call either `success` or `failure`, exactly once. */
  onApiCall(listener: () => void): () => void;
  success(upswingUserId: string, guestSessionToken: string): void;
  failure(message: string): void;
  logout(): void;
  /** Android's advertising id or the vendor id of iOS. */
  deviceId(): Promise<string>;
}

/** What the app passed to `success` or `failure`. */
type AuthResult = { guestSessionToken: string } | { failure: string };

const apiCalls = createEmitter<void>();
let resolveAuth: (result: AuthResult) => void = () => {};

const advertisingId = simulatedId('advertising');

export const upswingSdk: UpswingSdk = standIn<UpswingSdk>(
  'Booking a deposit',
  realSdks.upswingSdk,
  {
    async open(address) {
      recordEvent('Upswing', 'open', { address });
      const pendingAuth = new Promise<AuthResult>((resolve) => {
        resolveAuth = resolve;
      });
      apiCalls.emit();
      const result = await pendingAuth;
      const { showUpswingError, showUpswingPages } = await import('../simulator/upswingPages');
      if ('failure' in result) await showUpswingError(result.failure);
      else await showUpswingPages(address, result.guestSessionToken);
    },
    onApiCall: apiCalls.subscribe,
    success: (_, guestSessionToken) => resolveAuth({ guestSessionToken }),
    failure: (failure) => resolveAuth({ failure }),
    logout: () => recordEvent('Upswing', 'logout'),
    deviceId: async () => advertisingId(),
  },
);
