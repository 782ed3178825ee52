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

const seriesDetails = (name: string): AssetFaqEntry => ({
  question: OFFERING_QUESTION,
  answer: factLines({
    Issuer: ISSUER,
    'Security name': `${ISSUER} NCD, Series ${name}`,
    'Nature of the instrument': 'Secured, redeemable non-convertible debentures',
    Seniority: 'Senior',
    Coupon: 'Fixed',
    'Mode of issue': 'Public issue',
    'Debenture trustee': 'Catalyst Trusteeship Limited',
    'In the offer document': 'ISIN, rating, face value, coupon rate, payouts, maturity and listing',
  }),
});

const SERIES = { pvifin2: 'II', pvifin3: 'III', pvifin4: 'IV', pvifin5: 'V' };

export const pvifinFaqs = (assetCode: keyof typeof SERIES) =>
  aboutPvifin(seriesDetails(SERIES[assetCode]));
