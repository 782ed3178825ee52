import { deviceId } from './deviceControls';
import { listeners } from './listeners';
import { noteEvent } from './sentEvents';
import { standIn } from './standIn';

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

const calls = listeners<void>();
let answer: (message: string) => void = () => {};

const advertisingId = deviceId('advertising');

export const upswingSdk: UpswingSdk = standIn<UpswingSdk>('Booking a deposit', {
  async open(address) {
    noteEvent('Upswing', 'open', { address });
    const answered = new Promise<string>((resolve) => {
      answer = resolve;
    });
    calls.tell();
    const message = await answered;
    const { askPerson } = await import('./systemPrompt');
    await askPerson({ title: 'Fixed deposits', message, choices: ['Back to the app'] });
  },
  onApiCall: calls.add,
  success: () => answer('You are signed in with our deposit partner.'),
  failure: (message) => answer(message),
  logout: () => noteEvent('Upswing', 'logout'),
  deviceId: async () => advertisingId(),
});
