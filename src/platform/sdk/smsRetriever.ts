import { SMS_APP_HASH } from '@/settings/vendors';
import { createEmitter } from '@/utils/createEmitter';
import { addDeviceControls } from '../simulator/deviceControls';
import { standIn } from '../simulator/standIn';

/** Android hands the app those texts that carry the hash of its build. */
export interface SmsRetriever {
  onSms(listener: (text: string) => void): () => void;
  /** The hash comes first. */
  hashes(): Promise<readonly string[]>;
}

const texts = createEmitter<string>();
addDeviceControls({ receiveSms: texts.emit });

export const smsRetriever: SmsRetriever = standIn<SmsRetriever>('SMS Retriever', {
  onSms: texts.subscribe,
  hashes: async () => [SMS_APP_HASH],
});
