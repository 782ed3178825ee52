import type { AddressDetails, ThirdPartyData, UserDocument } from '@/api/userRecords';
import type { Person } from '../people';
import { stateFor } from '../state';
import { findBranch, findParticipant } from './registers';
import { completeReviewIfDue } from './review';
import type { KycRecord } from './types';

const identity: Record<string, ThirdPartyData> = {
  'Rohit Kulkarni': { pan: 'BKLPK4821M', dob: '14-08-1991', gender: 'M', income: '3' },
  'Meera Nair': { pan: 'AGTPN6037Q', dob: '02-11-1986', gender: 'F', income: '4' },
  'Arjun Mehta': { pan: 'ADXPM9154H', dob: '27-04-1983', gender: 'M', income: '5' },
  'Kavya Rao': { pan: 'CQEPR2768J', dob: '19-01-1994', gender: 'F', income: '4' },
  'Sana Qureshi': { pan: 'EHWPQ5390L', dob: '08-06-1997', gender: 'F', income: '2' },
  'Tara Menon': { pan: 'FKRPM7412C', dob: '23-09-1992', gender: 'F', income: '3' },
  'Vikram Joshi': { pan: 'BDNPJ3086E', dob: '05-12-1979', gender: 'M', income: '4' },
};

export const HOME_ADDRESSES: Record<Person['residence'], AddressDetails> = {
  resident: {
    address: '12B, Lotus Apartments, Link Road',
    localityOrPostOffice: 'Andheri West',
    districtOrCity: 'Mumbai',
    state: 'Maharashtra',
    pincode: '400053',
    country: 'India',
  },
  nonResident: {
    address: 'Flat 1904, Marina Heights Tower',
    localityOrPostOffice: 'Dubai Marina',
    districtOrCity: 'Dubai',
    state: 'Dubai',
    pincode: '000000',
    country: 'United Arab Emirates',
  },
};

/** Seeded document entries, one per type. */
const uploads = ({ userId }: Person, types: string[], timestamp: string): UserDocument[] =>
  types.map((type) => ({ type, data: `${userId}-${type}.pdf`, timestamp }));

/** The details that every user has from sign-up on. */
function initialDetails(person: Person): ThirdPartyData {
  const seconds = Number.parseInt(person.userId.slice(0, 8), 16);
  const isNew = person.kyc === 'NOT_STARTED';
  const signedUpOn = new Date(isNew ? Date.now() : seconds * 1000).toISOString();
  return { signedUpOn, isDigioEnabled: true };
}

function makeRecord(person: Person): KycRecord {
  const { name, kyc, residence } = person;
  const details = initialDetails(person);
  const record: KycRecord = { details, documents: [], rejectRemarks: [], isApproved: false };
  if (kyc === 'NOT_STARTED') return record;

  const isResident = residence === 'resident';
  Object.assign(details, identity[name], {
    name,
    residentialStatus: isResident ? 'resident_individual' : 'non_resident_individual',
  });
  if (kyc === 'IN_PROGRESS') return record;

  const serial = String(Number.parseInt(person.userId.slice(-6), 16)).padStart(8, '0');
  Object.assign(details, {
    addressDetails: HOME_ADDRESSES[residence],
    addressDocType: 'aadhaar',
    nameInBank: name,
    accountNumber: `501002${serial}`,
    ifscCode: 'SAHB0000123',
    accountType: isResident ? 'Savings Account' : 'NRO Account',
    ...findBranch('SAHB0000123'),
    bankVerified: { status: 'verified' },
    demat: `12081600${serial}`,
    dpName: findParticipant('12081600'),
    upiId: `${name.split(' ')[0]?.toLowerCase()}@ybl`,
  } satisfies ThirdPartyData);
  const types = ['pan', 'aadhaar', 'bank', ...(isResident ? [] : ['cml'])];
  record.documents = uploads(person, types, String(details.signedUpOn));
  record.isApproved = kyc === 'SUCCESSFUL';
  if (record.isApproved) {
    record.submittedAt = Date.parse(String(details.signedUpOn));
  } else if (kyc === 'UNDER_REVIEW') {
    // In the future, so that the review doesn't end while somebody looks at this state.
    record.submittedAt = Date.now() + 24 * 60 * 60_000;
  } else {
    // The bank doesn't verify numbers that end in 0404, which is why a statement was uploaded.
    details.accountNumber = `501002${serial.slice(-4)}0404`;
    details.bankVerified = { status: 'verification under process' };
    const remarks = 'The bank statement is older than three months. Please upload a recent one.';
    record.rejectRemarks.push({ type: 'bank', remarks });
  }
  details.ucc = { bse: { uccCreated: record.isApproved } };
  return record;
}

const recordOf = stateFor(makeRecord);

/** The user's KYC record, after completing any review that is due. */
export function kycOf(person: Person): KycRecord {
  const record = recordOf(person);
  completeReviewIfDue(record);
  return record;
}

export const isApproved = (person: Person): boolean => kycOf(person).isApproved;
