import { latinDigits } from '@/utils/masks';

/** Extracts the OTP from an SMS that carries this app's hash. */
export function codeInSms(text: string, appHash: string): string | undefined {
  return text.includes(appHash) ? latinDigits(text).match(/\d{4}/)?.[0] : undefined;
}

/** "******3210" */
export const maskNumber = (mobile = ''): string => mobile.replace(/.(?=.{4})/g, '*');
