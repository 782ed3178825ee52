import type { ThirdPartyData, UserDocument } from '@/api/userRecords';
import type { KYCStepKey } from '@/constants/kyc';
import { isDigioComplete } from '@/store/userKYC/completeness';
import { formatDate, getGenderLabel, getIncomeLabel, getResidentialLabel } from '../formatters';
import { groupDocuments, row, type SummaryRow } from './summary';

export interface PreviewPage {
  stepKey: KYCStepKey;
  stepTitle: string;
  fields: SummaryRow[];
  documents: UserDocument[];
}

export function previewPages(
  tpdData: ThirdPartyData | null | undefined,
  userDocs: readonly UserDocument[],
): PreviewPage[] {
  if (!tpdData) return [];
  const { addressDetails = {}, digioKyc } = tpdData;
  const documents = groupDocuments(tpdData, userDocs);
  const fullName = row('Full name (as on your PAN card)', tpdData.name);
  return [
    {
      stepKey: 'PAN_VERIFICATION',
      stepTitle: 'PAN verified successfully',
      fields: [
        fullName,
        row('PAN Number', tpdData.pan),
        row('Date of Birth', formatDate(tpdData.dob)),
        row('Gender', getGenderLabel(tpdData.gender)),
        row('Annual income', getIncomeLabel(tpdData.income)),
        row('Residential status', getResidentialLabel(tpdData.residentialStatus)),
      ],
      documents: [],
    },
    {
      stepKey: 'ADDRESS_VERIFICATION',
      stepTitle: 'Address verified successfully',
      fields: [
        fullName,
        ...(isDigioComplete(tpdData) ? [row('ID Number', digioKyc?.aadhar?.id_number)] : []),
        row('Address Line 1', addressDetails.address),
        row('Address Line 2', addressDetails.localityOrPostOffice),
        row('Pincode', addressDetails.pincode),
        row('District', addressDetails.districtOrCity),
        row('State', addressDetails.state),
        row('Country', addressDetails.country),
      ],
      documents: documents.address,
    },
    {
      stepKey: 'BANK_VERIFICATION',
      stepTitle: 'Bank account verified successfully',
      fields: [
        row('Account Holder', tpdData.nameInBank),
        row('Bank account number', tpdData.accountNumber),
        row('IFSC Code', tpdData.ifscCode),
        row('Bank Name', tpdData.bankName),
        row('Account Type', tpdData.accountType),
      ],
      documents: documents.bank,
    },
    {
      stepKey: 'LINK_DEMAT',
      stepTitle: 'Demat verified successfully',
      fields: [row('Demat account number', tpdData.demat), row('DP Name', tpdData.dpName)],
      documents: documents.demat,
    },
  ];
}
