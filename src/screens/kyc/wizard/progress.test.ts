import { notStarted } from '@/store/userKYC/kycState';
import { progressOf } from './progress';

const viaLocker = { digioKyc: { status: 'approval_pending', aadhar: { id_number: 'XXXX1234' } } };

test.each([
  ['PAN_VERIFICATION', 15.4, 13.3],
  ['BASIC_DETAILS', 30.8, 26.7],
  ['ADDRESS_VERIFICATION', 30.8, 40],
  ['BANK_PROOF', 69.2, 73.3],
  ['SUBMIT_KYC', 100, 100],
  [null, 0, 0],
] as const)('at %s the bar is %s percent full, or %s after DigiLocker', (currentStep, ...fills) => {
  const percent = [{}, viaLocker].map((tpdData) =>
    Number((100 * progressOf({ ...notStarted(tpdData), currentStep })).toFixed(1)),
  );
  expect(percent).toEqual(fills);
});
