/*
 * Turns the stored KYC details and the uploaded documents into the sections of the review page, in
 * the order in which they are shown. The documents are grouped once, and the address, bank and
 * demat sections then take their own group. Values pass through the formatters and `row`, so the
 * page receives labelled text and needs no knowledge of the stored fields.
 */
import type { AddressDetails, ThirdPartyData, UserDocument } from '@/api/userRecords';
import type { KYCStepKey } from '@/constants/kyc';
import { formatDate, getGenderLabel, getIncomeLabel, getResidentialLabel } from '../../formatters';
import { groupDocuments, row, type SummaryRow } from '../../preview/summary';

export interface ReviewSection {
  /**
   * Identifies the section in the list and names the step that its pencil reopens, so no two
   * sections may share one.
   */
  stepKey: KYCStepKey;
  stepTitle: string;
  items: SummaryRow[];
  documents: UserDocument[];
  editable: boolean;
}

/**
 * Leaves out blank parts, so no stray commas appear: address '12B Link Road', state '' and pincode
 * '400053' give '12B Link Road, 400053'. The order comes from the array, not from the object.
 * Missing details give an empty string, which ends up as '--' in the row.
 */
function joinAddress(details: AddressDetails = {}): string {
  const { address, localityOrPostOffice, districtOrCity, state, pincode, country } = details;
  return [address, localityOrPostOffice, districtOrCity, state, pincode, country]
    .filter(Boolean)
    .join(', ');
}

export function reviewSections(
  tpdData: ThirdPartyData | null,
  userDocs: readonly UserDocument[],
): ReviewSection[] {
  if (!tpdData) return [];
  const documents = groupDocuments(tpdData, userDocs);
  return [
    {
      stepKey: 'PAN_VERIFICATION',
      stepTitle: 'PAN Details',
      items: [
        row('Full Name', tpdData.name),
        row('DOB', formatDate(tpdData.dob)),
        row('PAN No', tpdData.pan),
      ],
      documents: [],
      editable: false,
    },
    {
      stepKey: 'BASIC_DETAILS',
      stepTitle: 'Personal Details',
      items: [
        row('Annual income', getIncomeLabel(tpdData.income)),
        row('Gender', getGenderLabel(tpdData.gender)),
        row('Residential status', getResidentialLabel(tpdData.residentialStatus)),
      ],
      documents: [],
      editable: true,
    },
    {
      stepKey: 'ADDRESS_VERIFICATION',
      stepTitle: 'Address & Documents',
      items: [row('Address', joinAddress(tpdData.addressDetails))],
      documents: documents.address,
      editable: true,
    },
    {
      stepKey: 'BANK_VERIFICATION',
      stepTitle: 'Bank Account',
      items: [
        row('Full name', tpdData.nameInBank),
        row('Account No', tpdData.accountNumber),
        row('IFSC Code', tpdData.ifscCode),
      ],
      documents: documents.bank,
      editable: true,
    },
    {
      stepKey: 'LINK_DEMAT',
      stepTitle: 'Demat Account',
      items: [row('Demat acc. no', tpdData.demat), row('Dp Name', tpdData.dpName)],
      documents: documents.demat,
      editable: true,
    },
  ];
}
