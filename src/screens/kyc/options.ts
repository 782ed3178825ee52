import { ResidentStatus } from '@/constants/kyc';
import type { Choice } from '@/utils/choice';

export const genderOptions: readonly Choice<string>[] = [
  { label: 'Female', value: 'F' },
  { label: 'Male', value: 'M' },
  { label: 'Others', value: 'O' },
];

export const incomeOptions: readonly Choice<string>[] = [
  { label: 'Below ₹1L', value: '1' },
  { label: '₹1L - 5L', value: '2' },
  { label: '₹5L - 10L', value: '3' },
  { label: '₹10L - 25L', value: '4' },
  { label: 'Above ₹25L', value: '5' },
];

export const residentOptions: readonly Choice<string>[] = [
  { label: 'Indian resident', value: ResidentStatus.RESIDENT_INDIAN },
  { label: 'NRI', value: ResidentStatus.NON_RESIDENT_INDIAN },
];

export const findOption = (options: readonly Choice<string>[], code: string | undefined) =>
  options.find(({ value }) => value === code);
