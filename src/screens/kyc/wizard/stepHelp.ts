import type { KYCStepKey } from '@/constants/kyc';
import { SUPPORT_EMAIL } from '@/settings/company';

export const ASSISTANCE = `For any assistance, please contact us at ${SUPPORT_EMAIL}.`;

type HelpTexts = Partial<Record<KYCStepKey, string>>;

const HELP: HelpTexts = {
  PAN_VERIFICATION: 'PAN entered must be issued in your name. Mention Name and DOB as per PAN.',
  ADDRESS_VERIFICATION: 'Aadhar details entered must be registered in your name.',
  BANK_VERIFICATION: 'Bank account provided must be registered in your name and active.',
  BANK_PROOF: 'Upload proof of your bank account. Make sure all details are clearly visible.',
  LINK_DEMAT: 'Demat account provided must be registered in your name and active.',
  SUBMIT_KYC:
    'Review all your information before final submission. Once submitted, changes may require additional verification.',
};

const NRI_HELP: HelpTexts = {
  ...HELP,
  BANK_VERIFICATION:
    'For NRI accounts, please link your NRO account. Your bank account details should match the details provided in your KYC documents.',
  BANK_PROOF:
    'For NRI accounts, please upload proof of your NRO account. Make sure all details are clearly visible.',
  LINK_DEMAT:
    'Demat account provided must be an NRO account registered in your name and currently active.',
};

export function stepHelp(step: KYCStepKey | undefined, isNri: boolean): string {
  if (!step) return '';
  return (isNri ? NRI_HELP : HELP)[step] ?? ASSISTANCE;
}
