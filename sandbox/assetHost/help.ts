/*
 * Holds the texts of the help documents and turns the one asked for into a PDF. The texts are
 * plain data by name; pdf does the wrapping, escaping and layout when a document is requested, so
 * nothing is rendered in advance.
 */
import { type PdfText, pdf } from './pdf';

/**
 * The keys are the file names without extension, so a renamed key changes the path under which
 * findAsset finds the document. Each text has to fit on one page, as pdf never starts a second:
 * the first body line stands at 722 points and each further one 19 lower, which leaves room for
 * about 38 lines, counting the blank one after every paragraph. Numbered steps are ordinary
 * paragraphs that carry their number in the text. Apart from the rupee sign, which pdf replaces,
 * characters have to be in Latin-1, or they come out wrong.
 */
const DOCUMENTS: Record<string, PdfText> = {
  'demat-how-to': {
    title: 'How to get a demat account',
    paragraphs: [
      'A demat account holds your shares and bonds in electronic form. It is kept with one of the two depositories in India, NSDL or CDSL, and opened through a depository participant (DP): a bank or a broker.',
      'What you need: your PAN, Aadhaar linked to your mobile number, a cancelled cheque or bank statement, a photograph and your signature.',
      '1. Choose a DP and fill in its account opening form, online or at a branch.',
      '2. Complete KYC. Online this takes a few minutes with Aadhaar e-sign and a short video.',
      '3. Name your nominee, or declare that you do not want one.',
      '4. The DP sends you a welcome letter with your demat account number of 16 characters. Enter this number in the app.',
      'A DP may charge a yearly maintenance fee. Ask for a Basic Services Demat Account if your holdings are small: its fee is lower or nil.',
    ],
  },
  'find-my-pan': {
    title: 'Your details as per PAN records',
    paragraphs: [
      'Your KYC is checked against the records of the Income Tax Department. Name and date of birth have to be entered exactly as they stand there, which may differ from your Aadhaar or your bank account.',
      'On the card: your name and date of birth are printed above your PAN, the number of ten letters and digits.',
      'On the e-PAN: open the PDF that was e-mailed to you when the PAN was allotted. Its password is your date of birth, as DDMMYYYY.',
      'Online: sign in at the e-filing portal of the Income Tax Department. "My Profile" shows your name, date of birth and PAN as recorded.',
      'If something is wrong there, apply for "Changes or Correction in PAN Data" with Protean or UTIITSL first, and continue your KYC when the correction is through.',
    ],
  },
  'find-my-demat': {
    title: 'How to find your demat account number',
    paragraphs: [
      'A demat account number has 16 characters: the 8 of your depository participant (DP ID), followed by the 8 of your own account (Client ID).',
      'With NSDL it begins with "IN", followed by 14 digits. With CDSL it consists of 16 digits.',
      'Where to look:',
      '1. In the app or on the web site of your broker, under Profile or Account details. It may be called BO ID, DP ID and Client ID, or demat account number.',
      '2. In the welcome e-mail or letter that you received when the account was opened.',
      '3. At the top of your holding statement, or in the Consolidated Account Statement (CAS) that you receive from NSDL or CDSL by e-mail.',
      'Your trading or client code with the broker is a different, shorter number. It will not work here.',
    ],
  },
  'what-is-a-cml': {
    title: 'What is a Client Master List (CML)?',
    paragraphs: [
      'A Client Master List, also called Client Master Report, is a document from your broker or bank that proves your demat account. It shows your DP ID and Client ID, your name and PAN, the linked bank account, the nominee and the status of the account.',
      'We need it to make sure that the securities you buy are credited to an account in your own name.',
      'How to get it:',
      '1. In the app or on the web site of your broker, look for "Client Master", "CMR" or "CML" under Profile, Reports or Documents, and download the PDF.',
      '2. Or write to the support team of your broker and ask for a digitally signed CML.',
      'Upload the PDF as you received it. It has to carry the digital signature or the stamp of the broker and must not be protected by a password.',
    ],
  },
};

/**
 * Gives undefined for an unknown name, which findAsset passes on, so that the host can go on to
 * its next handler.
 */
export function helpDocument(name: string): Uint8Array<ArrayBuffer> | undefined {
  // The own-property check matters because the name comes from the request path: a plain lookup of
  // "constructor" would find the function inherited from Object.prototype, and pdf would throw for
  // want of paragraphs.
  const text = Object.hasOwn(DOCUMENTS, name) ? DOCUMENTS[name] : undefined;
  // The PDF is built anew on each call; no copy is kept.
  return text && pdf(text);
}
