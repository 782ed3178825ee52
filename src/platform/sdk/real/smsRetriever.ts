import { requireNativeModule } from 'expo';
import type { SmsRetriever } from '../smsRetriever';

/** Our own module for Android, in modules/sms-retriever. */
interface NativeRetriever {
  addListener(event: 'onSms', listener: (event: { text: string }) => void): { remove(): void };
  getHashesAsync(): Promise<string[]>;
}

const native = requireNativeModule<NativeRetriever>('SmsRetriever');

export const smsRetriever: SmsRetriever = {
  onSms(listener) {
    const subscription = native.addListener('onSms', ({ text }) => listener(text));
    return () => subscription.remove();
  },
  hashes: async () => native.getHashesAsync(),
};
