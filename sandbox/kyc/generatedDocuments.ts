/*
 * Writes the text of a KYC document from the user's record and renders it as a PDF. The details
 * are read at each call, so a document reflects the record as it is now, not as it was when the
 * document was issued.
 */
import { type PdfText, pdf } from '../assetHost/pdf';
import type { KycRecord } from './types';

function describe(type: string, { details }: KycRecord): PdfText {
  // Without an address the default keeps `Object.values` from throwing, and the address line stays
  // blank.
  const { name, pan, dob, addressDetails = {}, digioKyc } = details;
  switch (type) {
    case 'pan':
      return {
        title: 'Permanent Account Number Card',
        paragraphs: [`Name: ${name}`, `Date of birth: ${dob}`, `PAN: ${pan}`],
      };
    case 'bank':
      return {
        title: `${details.bankName}: Account Statement`,
        paragraphs: [
          `Account holder: ${details.nameInBank}`,
          `Account number: ${details.accountNumber}`,
          `Branch: ${details.branchName}, IFSC ${details.ifscCode}`,
        ],
      };
    case 'cml':
      return {
        title: 'Client Master List',
        paragraphs: [
          `Depository participant: ${details.dpName}`,
          `Demat account: ${details.demat}`,
          `Sole holder: ${name}, PAN ${pan}`,
        ],
      };
    // Types without a case of their own end here, among them `aadhaar`, so a new kind of document
    // needs its own case.
    default:
      return {
        title: 'Aadhaar',
        paragraphs: [
          `Name: ${name}`,
          `Date of birth: ${dob}`,
          `Number: ${digioKyc?.aadhar?.id_number ?? 'XXXXXXXX4821'}`,
          `Address: ${Object.values(addressDetails).filter(Boolean).join(', ')}`,
        ],
      };
  }
}

/** Generates a PDF for a seeded or locker-issued document, which has no uploaded file. */
export const renderDocument = (type: string, record: KycRecord) => pdf(describe(type, record));
