import { SMS_APP_HASH } from '@/settings/vendors';
import { offerOnDevice } from './deviceControls';
import { listeners } from './listeners';
import { standIn } from './standIn';

/** Android hands the app those texts that carry the hash of its build. */
export interface SmsRetriever {
  onSms(listener: (text: string) => void): () => void;
  /** The hash comes first. */
  hashes(): Promise<readonly string[]>;
}

const texts = listeners<string>();
offerOnDevice({ receiveSms: texts.tell });

export const smsRetriever: SmsRetriever = standIn<SmsRetriever>('SMS Retriever', {
  onSms: texts.add,
  hashes: async () => [SMS_APP_HASH],
});
