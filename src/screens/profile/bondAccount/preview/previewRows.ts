import type { ThirdPartyData } from '@/api/userRecords';
import { BANK_ACCOUNT_TYPES } from '@/constants/bankAccountTypes';
import { GENDERS, INCOMES } from '@/constants/kycOptions';
import type { Choice } from '@/utils/choice';
import { BIRTH_DATE_FORMATS, formatDate } from '@/utils/dates';
import type { DocType } from '../documentStatus';

const labelOf = (options: readonly Choice<string>[], code: string | undefined) =>
  options.find(({ value }) => value === code)?.label;

/** The labels and values of a document's card. */
export function previewRows(
  type: DocType,
  details: ThirdPartyData,
): [label: string, value: string | undefined][] {
  const { addressDetails = {} } = details;
  switch (type) {
    case 'pan':
      return [
        ['PAN', details.pan],
        ['Name', details.name],
        ['DOB', formatDate(details.dob, BIRTH_DATE_FORMATS, 'DD-MM-YYYY')],
        ['Gender', labelOf(GENDERS, details.gender)],
        ['Income', labelOf(INCOMES, details.income)],
      ];
    case 'demat':
      return [
        ['Demat', details.demat],
        ['DP Name', details.dpName],
      ];
    case 'address':
      return [
        ['Address', addressDetails.address],
        ['Locality', addressDetails.localityOrPostOffice],
        ['City', addressDetails.districtOrCity],
        ['State', addressDetails.state],
        ['Country', addressDetails.country],
        ['Pin Code', addressDetails.pincode],
      ];
    case 'bank':
      return [
        ['Bank Holder', details.nameInBank],
        ['Account Number', details.accountNumber],
        ['IFSC Code', details.ifscCode],
        [
          'Account Type',
          BANK_ACCOUNT_TYPES.find(({ name }) => name === details.accountType)?.label,
        ],
        ['Bank Name', details.bankName],
        ['Branch Name', details.branchName],
      ];
  }
}
