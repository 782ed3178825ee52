/*
 * Composes the PDFs about the market linked debentures and their issuer. The two product
 * presentations share a template filled from the products' terms, while the issuer's documents are
 * mostly fixed text. mldDocument picks a text by name and has pdf lay it out.
 */
import {
  ACCELERATOR,
  BALANCED,
  FACE_VALUE,
  returnOf,
  signed,
  type Terms,
  worth,
} from '../assets/pictures/mld/terms';
import { rupees } from '../money';
import { type PdfText, pdf } from './pdf';

/**
 * Opens both issuer documents, so a change here shows in each.
 */
const PROFILE =
  'Parvel Financial lends to individuals and small businesses. It is registered with the RBI as a systemically important non-banking financial company (NBFC), and belongs to the same group as Parvel Money.';

/**
 * Closes the two presentations and the memorandum; the issuer presentation ends with a notice of
 * its own.
 */
const RISKS =
  'Risks: the protection holds at maturity and is a promise of the issuer. If it cannot pay, you can lose money. You do not share in a rise beyond the cap. Selling early costs 2% of the amount liquidated.';

/**
 * Name, multiplier, floor, cap and payouts come from the terms, so they follow a change there. The
 * dates and index levels do not: they are passed in as the ready sentence "fixing".
 */
const presentation = (mld: Terms, fixing: string): PdfText => ({
  title: mld.name,
  paragraphs: [
    'A listed, secured market linked debenture of Parvel Financial, rated A+ with a stable outlook. The principal is repaid in full at maturity, together with the return.',
    `The return is ${mld.multiplier}x that of the Nifty 50 Index, with a floor of ${mld.floor}% and a cap of ${mld.cap}% for the whole tenure. One debenture of ${rupees(FACE_VALUE)} pays, before tax:`,
    ...[-20, 10, 20, 40].map((nifty) => {
      // Computed once for both the amount and the stated return, so the two figures in a row
      // agree. The four index moves cover a fall of 20% as well as rises of 10, 20 and 40%.
      const percent = returnOf(mld, nifty);
      return `Nifty 50 at ${signed(nifty)}: ${worth(percent)}, a return of ${percent}%`;
    }),
    fixing,
    RISKS,
  ],
});

/**
 * The presentations are composed while the module loads, so presentation, PROFILE and RISKS have
 * to be declared above this constant. Rupee signs may be used freely: pdf writes "₹225 crore" as
 * "Rs. 225 crore". As with the help texts, each document has to fit on a single page.
 */
const DOCUMENTS: Record<string, PdfText> = {
  'accelerator-presentation': presentation(
    ACCELERATOR,
    'Issued on 1 February 2024, maturing on 3 April 2026. The initial level of the index is 22,154.85, the average of its closes on 29 February and 28 March 2024. The final level is the average of its closes on 29 January and 26 February 2026.',
  ),
  'balanced-presentation': presentation(
    BALANCED,
    'Each series has its own dates. The first was issued on 11 August 2023, maturing on 31 August 2025. Its initial level of the index is 19,253.8, the close on 31 August 2023. Its final level is the average of the closes on 26 June and 31 July 2025.',
  ),
  'issuer-presentation': {
    title: 'Parvel Financial: December 2023',
    paragraphs: [
      PROFILE,
      'Figures on 31 December 2023, and for the nine months to that date:',
      'Assets under management: ₹7,941 crore',
      'Net worth: ₹3,218 crore, with borrowings of about 1.6 times that',
      'Profit after tax: ₹225 crore',
      'Net interest margin: 10.1%',
      'Non-performing assets: 2.6% gross, 1.2% net',
      'Capital adequacy: 34.2%, while the RBI requires at least 15%',
      'Credit rating: A+ with a stable outlook (8 December 2023)',
      'Past results are no indication of future ones. Read the offer document before you invest.',
    ],
  },
  'issuer-memorandum': {
    title: 'Issuer memorandum: Parvel Financial',
    paragraphs: [
      PROFILE,
      'On 31 March 2023 it had assets under management of ₹6,062 crore, 58% of them secured, and a net worth of ₹2,482 crore. Non-performing assets were 2.1% gross and 0.9% net, and capital adequacy was 34.6%. The profit before tax for the year was ₹207 crore.',
      `Instrument: ${BALANCED.name}, a principal-protected market linked debenture with a face value of ${rupees(FACE_VALUE)}, placed privately and listed on BSE.`,
      `Coupon: the return of the Nifty 50 Index, at least ${BALANCED.floor}% and at most ${BALANCED.cap}% for the whole tenure. It is paid at maturity, with the principal.`,
      'Security: a charge on loans of the issuer, held for the investors by the debenture trustee, Catalyst Trusteeship.',
      'Credit rating: PP-MLD A+ with a stable outlook (1 August 2023).',
      RISKS,
    ],
  },
};

/**
 * The name is the file name without its extension, and an unknown one gives undefined rather than
 * an error.
 */
export function mldDocument(name: string): Uint8Array<ArrayBuffer> | undefined {
  // Only own keys count, so a name such as "toString" is unknown instead of finding an inherited
  // function.
  const text = Object.hasOwn(DOCUMENTS, name) ? DOCUMENTS[name] : undefined;
  return text && pdf(text);
}
