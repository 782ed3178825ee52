import { createEmitter } from '@/utils/createEmitter';
import { simulatedId } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';

/** The partner's app within the app, in which fixed deposits are booked. */
export interface UpswingSdk {
  /** At an address in the form that the partner has for this platform; an empty one is its home. */
  open(address: string): Promise<void>;
  /** The partner asks who the user is. Exactly one of the two answers below must follow. */
  onApiCall(listener: () => void): () => void;
  success(upswingUserId: string, guestSessionToken: string): void;
  failure(message: string): void;
  logout(): void;
  /** Android's advertising id or the vendor id of iOS. */
  deviceId(): Promise<string>;
}

/** What the app says when it is asked who the user is. */
type Answer = { guestSessionToken: string } | { failure: string };

const calls = createEmitter<void>();
let answer: (given: Answer) => void = () => {};

const advertisingId = simulatedId('advertising');

export const upswingSdk: UpswingSdk = standIn<UpswingSdk>('Booking a deposit', {
  async open(address) {
    recordEvent('Upswing', 'open', { address });
    const answered = new Promise<Answer>((resolve) => {
      answer = resolve;
    });
    calls.emit();
    const given = await answered;
    const { refuseVisit, visitUpswing } = await import('../simulator/upswingPages');
    if ('failure' in given) await refuseVisit(given.failure);
    else await visitUpswing(address, given.guestSessionToken);
  },
  onApiCall: calls.subscribe,
  success: (_, guestSessionToken) => answer({ guestSessionToken }),
  failure: (failure) => answer({ failure }),
  logout: () => recordEvent('Upswing', 'logout'),
  deviceId: async () => advertisingId(),
});
