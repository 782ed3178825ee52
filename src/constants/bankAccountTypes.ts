import type { Choice } from '@/utils/choice';

interface BankAccountType extends Choice<string> {
  /** What the KYC wizard saves in place of the code. */
  name: string;
}

export const BANK_ACCOUNT_TYPES: readonly BankAccountType[] = [
  { value: 'SB', label: 'Saving Bank', name: 'Savings Account' },
  { value: 'NE', label: 'NRE Account', name: 'NRE Account' },
  { value: 'NO', label: 'NRO Account', name: 'NRO Account' },
  { value: 'CB', label: 'Current Bank', name: 'Current Account' },
];
