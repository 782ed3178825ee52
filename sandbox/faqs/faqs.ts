/*
 * Serves the FAQ of a product, an issuer or the referral pages. The section in the path and the
 * productType in the query together choose a Faq, which is then flattened into the records that
 * the app reads.
 */
import type { FaqSectionRecord } from '@/api/FAQService';
import { issuerOf } from '../deposits/issuers';
import { respond } from '../http';
import { createRouter } from '../router';
import { bonds, publicIssues } from './content/bonds';
import { bullion } from './content/bullion';
import { aboutIssuer, deposits } from './content/deposits';
import type { Faq } from './content/faq';
import { depositReferrals, referrals } from './content/referrals';
import { shares } from './content/shares';

const PRODUCTS = new Map<string, Faq>([
  ['bonds', bonds],
  ['ipo', publicIssues],
  ['fd', deposits],
  ['unlistedEquities', shares],
  ['bullion', bullion],
]);

/** A section is "generic", "referral" or the code of a product. */
function faqOf(section: string, productType: string): Faq {
  // Referral comes first, because it has to win over the issuer and product lookups.
  if (section === 'referral') return productType === 'fd' ? depositReferrals : referrals;
  // With fd, "UTKSIN" gives the issuer's FAQ and "generic" the general one. An unknown product
  // gives an empty list, not an error.
  const issuer = productType === 'fd' && issuerOf(section);
  return issuer ? aboutIssuer(issuer) : (PRODUCTS.get(productType) ?? {});
}

const records = (faq: Faq): FaqSectionRecord[] =>
  Object.entries(faq).map(([section, questions]) => ({
    section,
    content: Object.entries(questions).map(([ques, ans]) => ({ ques, ans })),
  }));

export const faqs = createRouter().get('/faqs/:section', (context) => {
  const { section } = context.req.param();
  const productType = context.req.query('productType') ?? '';
  return respond(context, { questions: records(faqOf(section, productType)) });
});
