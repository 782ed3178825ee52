import type { RejectRemark, ThirdPartyData, UserDocument } from '@/api/userRecords';
import type { KYCStepEntry } from './kycState';
import { processKYCState } from './processKYCState';

const MARKS = { COMPLETED: 'C', IN_PROGRESS: 'P', NOT_STARTED: '-', REJECTED: 'R', IN_REVIEW: 'V' };
const marksOf = (steps: KYCStepEntry[]) => steps.map(({ status }) => MARKS[status]).join('');

const documentsOf = (types: string): UserDocument[] =>
  types.split(' ').flatMap((type) => (type ? { type, data: `${type}.pdf` } : []));
const remarksOf = (types: string): RejectRemark[] =>
  documentsOf(types).map(({ type }, index) => ({ type, remarks: `Reason ${index + 1}` }));

const panDetails: ThirdPartyData = { pan: 'BKLPK4821M', name: 'Rohit Kulkarni', dob: '14-08-1991' };
const basics: ThirdPartyData = {
  ...panDetails,
  gender: 'M',
  income: '3',
  residentialStatus: 'resident_individual',
};
const address: ThirdPartyData = {
  ...basics,
  addressDetails: {
    address: '12B, Lotus Apartments, Link Road',
    districtOrCity: 'Mumbai',
    state: 'Maharashtra',
    pincode: '400053',
    country: 'India',
  },
};
const bank: ThirdPartyData = { ...address, bankVerified: { status: 'verified' } };
const refusedBank: ThirdPartyData = { ...address, bankVerified: { status: 'verification failed' } };
const newBank: ThirdPartyData = {
  ...address,
  bankVerified: { status: 'verification under process' },
};
const all: ThirdPartyData = { ...bank, demat: '1208160012345678', dpName: 'Zenbridge Securities' };
const abroad: ThirdPartyData = { ...all, residentialStatus: 'non_resident_individual' };

const byDigio = (details: ThirdPartyData, id_number = 'xxxxxxxx4821'): ThirdPartyData => ({
  ...details,
  addressDetails: undefined,
  digioKyc: { status: 'approval_pending', aadhar: { id_number } },
});

test.each<[string, ThirdPartyData, string, string, string]>([
  ['only the PAN', panDetails, '', 'BASIC_DETAILS', 'CP-------'],
  ['basic details', basics, '', 'ADDRESS_VERIFICATION', 'CCP------'],
  ['no date of birth', { ...basics, dob: '' }, '', 'ADDRESS_VERIFICATION', '-CP------'],
  ['an address without proof', address, 'pan', 'ADDRESS_VERIFICATION', 'CCPC-----'],
  ['proof without an address', basics, 'pan poi', 'BANK_VERIFICATION', 'CC--CP---'],
  ['no demat', bank, 'pan aadhar', 'LINK_DEMAT', 'CCCCCCCP-'],
  ['no address', { ...all, addressDetails: undefined }, 'pan', 'ADDRESS_VERIFICATION', 'CCP--CCC-'],
  [
    'no residential status',
    { ...all, residentialStatus: '' },
    'pan address',
    'BASIC_DETAILS',
    'CPCCCCC--',
  ],
  ['all entered manually', all, 'pan address', 'SUBMIT_KYC', 'CCCCCCCCP'],

  ['DigiLocker', byDigio(basics), 'pan aadhaar', 'BANK_VERIFICATION', 'CCCCCP---'],
  ['DigiLocker documents pending', byDigio(bank), 'pan', 'ADDRESS_VERIFICATION', 'CCPCCCC--'],
  ['DigiLocker, no number', byDigio(basics, ''), 'pan poi', 'BANK_VERIFICATION', 'CC--CP---'],
  ['all by DigiLocker', byDigio(all), 'pan address_1', 'SUBMIT_KYC', 'CCCCCCCCP'],
  ['all but a name', byDigio({ ...all, name: '' }), 'pan aadhar', 'PAN_VERIFICATION', 'PCCCCCCC-'],

  ['a refused bank', refusedBank, 'bank', 'BANK_VERIFICATION', 'CCPC-PC--'],
  ['a bank under review', newBank, 'pan poi bank', 'LINK_DEMAT', 'CCCCCCCP-'],
  ['a bank under review without proof', newBank, 'pan poi', 'BANK_VERIFICATION', 'CCCCCP---'],

  ['a non-resident without a CML', abroad, 'pan address', 'LINK_DEMAT', 'CCCCCCCP-'],
  ['a non-resident', abroad, 'pan address cml', 'SUBMIT_KYC', 'CCCCCCCCP'],
])('derives the KYC progress: %s', (_, details, types, currentStep, marks) => {
  const state = processKYCState(details, documentsOf(types), false, []);
  expect(marksOf(state.steps)).toBe(marks);
  expect(state.currentStep).toBe(currentStep);
  expect(state.kycStatus).toBe(marks === 'CCCCCCCCP' ? 'COMPLETED' : 'IN_PROGRESS');
  expect(state.userDocs.every(({ status }) => status === 'UPLOADED')).toBe(true);
});

test.each<[string, string, string, string]>([
  ['bank', 'BANK_VERIFICATION', 'CC---RRVV', 'bank'],
  ['poi', 'ADDRESS_VERIFICATION', 'CCRRRVVVV', 'pan'],
  ['demat aadhar', 'ADDRESS_VERIFICATION', 'CCRRRVVRV', 'address'],
  ['passport', 'ADDRESS_VERIFICATION', 'CCRRRVVVV', 'address'],
  ['selfie', 'SUBMIT_KYC', 'CC------R', 'selfie'],
])('a rejected document reopens its steps: %s', (types, currentStep, marks, rejected) => {
  const documents = documentsOf('pan address bank cml selfie');
  const state = processKYCState(all, documents, false, remarksOf(types));
  expect(state).toMatchObject({ kycStatus: 'REJECTED', currentStep });
  expect(marksOf(state.steps)).toBe(marks);
  const rejectedDocs = state.userDocs.filter(({ status }) => status === 'REJECTED');
  expect(rejectedDocs.map(({ type }) => type)).toEqual([rejected]);
});

test('a document gets all its remarks, a step only the first of each type', () => {
  const remarks = remarksOf('bank bank');
  const { steps, userDocs } = processKYCState(all, documentsOf('bank'), false, remarks);
  expect(userDocs[0]?.rejectionDetails).toEqual(remarks);
  expect(steps.flatMap(({ rejectionDetails = [] }) => rejectionDetails)).toEqual([
    remarks[0],
    remarks[0],
  ]);
});

test('an approval overrides older remarks', () => {
  const state = processKYCState(all, documentsOf('bank'), true, remarksOf('bank'));
  expect(state).toMatchObject({
    kycStatus: 'SUCCESSFUL',
    currentStep: null,
    userDocs: [{ type: 'bank', status: 'UPLOADED' }],
  });
  expect(marksOf(state.steps)).toBe('CCCCCCCCC');
});
