import type { AssetFaqEntry, AssetFaqSection } from '@/components/common/faq/FaqSection';
import { ABOUT_ISSUER_LATER, ISSUER } from '@/constants/faqs/sections/issuer';
import { factLines, reuse } from './answers';
import { COVENANTS, OFFERING_QUESTION, SECURITY_COVER } from './lender';

const ABOUT_COMPANY: AssetFaqSection = {
  section: `About ${ISSUER}`,
  faqs: reuse(ABOUT_ISSUER_LATER, { 'What is its net interest margin?': null }),
};

const aboutPvifin = (...details: AssetFaqEntry[]): readonly AssetFaqSection[] => [
  ABOUT_COMPANY,
  { section: 'About the Issue', faqs: [...details, SECURITY_COVER, COVENANTS] },
];

export const PVIFIN_FAQs = aboutPvifin();

const IN_OFFER = 'See the offer document';

const seriesDetails = (name: string): AssetFaqEntry => ({
  question: OFFERING_QUESTION,
  answer: factLines({
    Issuer: ISSUER,
    'Security name': `${ISSUER} NCD, Series ${name}`,
    ISIN: IN_OFFER,
    'Nature of the instrument': 'Secured, redeemable non-convertible debentures',
    Seniority: 'Senior',
    'Issue and allotment date': IN_OFFER,
    'Credit rating': IN_OFFER,
    'Face value': IN_OFFER,
    Coupon: 'Fixed',
    'Coupon rate': IN_OFFER,
    'Coupon frequency': IN_OFFER,
    'Principal repayment': IN_OFFER,
    'Mode of issue': 'Public issue',
    Listing: IN_OFFER,
    'Maturity date': IN_OFFER,
    Tenor: IN_OFFER,
    'Debenture trustee': 'Catalyst Trusteeship Limited',
  }),
});

const SERIES_DETAILS = {
  pvifin2: seriesDetails('II'),
  pvifin3: seriesDetails('III'),
  pvifin4: seriesDetails('IV'),
  pvifin5: seriesDetails('V'),
};

export const pvifinFaqs = (assetCode: keyof typeof SERIES_DETAILS) =>
  aboutPvifin(SERIES_DETAILS[assetCode]);
