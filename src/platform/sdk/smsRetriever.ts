import { SMS_APP_HASH } from '@/settings/vendors';
import { createEmitter } from '@/utils/createEmitter';
import { addDeviceControls } from '../simulator/deviceControls';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

/** Android delivers only the SMS messages that contain the app's hash. */
export interface SmsRetriever {
  onSms(listener: (text: string) => void): () => void;
  /** The app's hash is the first entry. */
  hashes(): Promise<readonly string[]>;
}

const messages = createEmitter<string>();
addDeviceControls({ receiveSms: messages.emit });

export const smsRetriever: SmsRetriever = standIn<SmsRetriever>(
  'SMS Retriever',
  realSdks.smsRetriever,
  {
    onSms: messages.subscribe,
    hashes: async () => [SMS_APP_HASH],
  },
);
