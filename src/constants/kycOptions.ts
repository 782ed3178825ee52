import type { IconName } from '@/assets/glyphs';
import type { Choice } from '@/utils/choice';

/** Rejected documents of these types mean that the address has to be proved again. */
export const ADDRESS_DOC_TYPES: readonly string[] = [
  ...['aadhaar', 'voterId', 'passport', 'address', 'address_1', 'aadhar', 'pan', 'poi'],
];

export interface DocStatus {
  icon: IconName;
  color: 'green' | 'red' | 'orange';
  text: string;
}

export interface KycDoc {
  type: 'pan' | 'demat' | 'address' | 'bank';
  title: string;
  success: DocStatus;
  fail: DocStatus;
  pending: DocStatus;
  empty: DocStatus;
}

type Texts = Record<'success' | 'fail' | 'pending' | 'empty', string>;

const doc = (type: KycDoc['type'], title: string, texts: Texts): KycDoc => ({
  type,
  title,
  success: { icon: 'check', color: 'green', text: texts.success },
  fail: { icon: 'close', color: 'red', text: texts.fail },
  pending: { icon: 'alert', color: 'orange', text: texts.pending },
  empty: { icon: 'close', color: 'red', text: texts.empty },
});

export const KYC_DOCS: readonly KycDoc[] = [
  doc('pan', 'PAN', {
    success: 'PAN verified successfully',
    fail: 'PAN verification is failed',
    pending: 'PAN verification is under process',
    empty: 'Pan verification is pending',
  }),
  doc('demat', 'Demat Account', {
    success: 'Demat account verified successfully',
    fail: 'Demat account verification failed',
    pending: 'Demat account verification is under process',
    empty: 'Demat Verification Pending',
  }),
  doc('address', 'KYC', {
    success: 'KYC verified successfully',
    fail: 'KYC verification failed',
    pending: 'KYC verification is under process',
    empty: 'KYC Verification Pending',
  }),
  doc('bank', 'Bank Account', {
    success: 'Bank account verified successfully',
    fail: 'Bank account verification failed',
    pending: 'Bank account verification is under process',
    empty: 'Bank Verification Pending',
  }),
];

export const INCOMES: readonly Choice<string>[] = [
  { label: 'Less than 1 lakh', value: '1' },
  { label: '1-5 lakhs', value: '2' },
  { label: '5-10 lakhs', value: '3' },
  { label: '10-25 lakhs', value: '4' },
  { label: 'More than 25 lakhs', value: '5' },
];

export const GENDERS: readonly Choice<string>[] = [
  { label: 'Female', value: 'F' },
  { label: 'Male', value: 'M' },
  { label: 'Others', value: 'O' },
];
