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

const ISSUE_YEAR = 2024;

const seriesDetails = (
  name: string,
  ISIN: string,
  years: number,
  frequency: 'Monthly' | 'Annual',
  couponRate: string,
): AssetFaqEntry => ({
  question: OFFERING_QUESTION,
  answer: factLines({
    Issuer: ISSUER,
    'Security name': `${ISSUER} NCD, Series ${name}`,
    ISIN,
    'Nature of the instrument': 'Secured, redeemable non-convertible debentures',
    Seniority: 'Senior',
    'Issue and allotment date': `15th Feb ${ISSUE_YEAR}`,
    'Credit rating': 'A+ (Stable)',
    'Face value': '₹1,000',
    Coupon: 'Fixed',
    'Coupon rate': `${couponRate} a year`,
    'Coupon frequency': frequency,
    'Principal repayment': 'At maturity',
    'Mode of issue': 'Public issue',
    Listing: 'BSE',
    'Maturity date': `15th Feb ${ISSUE_YEAR + years}`,
    Tenor: `${years * 12} months`,
    'Debenture trustee': 'Catalyst Trusteeship Limited',
  }),
});

const SERIES_DETAILS = {
  pvifin2: seriesDetails('II', 'INE0PVF07119', 3, 'Monthly', '9.75%'),
  pvifin3: seriesDetails('III', 'INE0PVF07127', 3, 'Annual', '10.2%'),
  pvifin4: seriesDetails('IV', 'INE0PVF07135', 5, 'Monthly', '10%'),
  pvifin5: seriesDetails('V', 'INE0PVF07143', 5, 'Annual', '10.45%'),
};

export const pvifinFaqs = (assetCode: keyof typeof SERIES_DETAILS) =>
  aboutPvifin(SERIES_DETAILS[assetCode]);
