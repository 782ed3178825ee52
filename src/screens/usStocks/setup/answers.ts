import type { InitializeUserRequest } from '@/api/USStocksService';
import type { Choice } from '@/utils/choice';

// The partner's codes, in the order in which they are offered.

type Choices = readonly Choice<string>[];

export const EMPLOYMENT_TYPES: Choices = [
  { label: 'Agriculture, Forestry, Fishing and Hunting', value: 'AGRICULTURE' },
  { label: 'Mining, Quarrying, and Oil and Gas Extraction', value: 'MINING' },
  { label: 'Utilities', value: 'UTILITIES' },
  { label: 'Construction', value: 'CONSTRUCTION' },
  { label: 'Manufacturing', value: 'MANUFACTURING' },
  { label: 'Wholesale Trade', value: 'WHOLESALE' },
  { label: 'Retail Trade', value: 'RETAIL' },
  { label: 'Transportation and Warehousing', value: 'TRANSPORT' },
  { label: 'Information', value: 'INFORMATION' },
  { label: 'Finance and Insurance', value: 'FINANCE' },
  { label: 'Real Estate and Rental and Leasing', value: 'REAL_ESTATE' },
  { label: 'Professional, Scientific, and Technical Services', value: 'PROFESSIONAL' },
  { label: 'Management of Companies and Enterprises', value: 'MANAGEMENT' },
  { label: 'Educational Services', value: 'EDUCATION' },
  { label: 'Health Care and Social Assistance', value: 'HEALTH' },
  { label: 'Arts, Entertainment, and Recreation', value: 'ART' },
  { label: 'Accommodation and Food Services', value: 'FOOD' },
  { label: 'Public Administration', value: 'PUBLIC' },
  {
    label: 'Administrative and Support and Waste Management and Remediation Services',
    value: 'WASTE',
  },
];

export const EMPLOYMENT_STATUSES: Choices = [
  { label: 'Employed', value: 'EMPLOYED' },
  { label: 'Retired', value: 'RETIRED' },
  { label: 'Student', value: 'STUDENT' },
  { label: 'Not Employed', value: 'UNEMPLOYED' },
  { label: 'Self Employed', value: 'SELF_EMPLOYED' },
];

const AMOUNTS: Choices = [
  { label: '$0 - $4999  (upto ₹3.5 L)', value: '4999' },
  { label: '$5000 - $99,999  (₹3.5 L - ₹70 L)', value: '99999' },
  { label: '$100,000 - $199,999  (₹70 L - ₹1.4 cr)', value: '199999' },
  { label: '$200,000+  (Above ₹1.4 cr)', value: '200000' },
];

const EXPERIENCE: Choices = [
  { label: 'None', value: 'NONE' },
  { label: '1 - 2 years', value: 'YRS_1_2' },
  { label: '3 - 5 years', value: 'YRS_3_5' },
  { label: '5 - 10 years', value: 'YRS_5_10' },
  { label: '10+ years', value: 'YRS_10_' },
];

/** Empty while unanswered. A declaration is true while it is ticked. */
export const NO_EMPLOYMENT = {
  employmentType: '',
  employmentStatus: '',
  isBroker: true,
  isDirector: true,
  usTaxPayer: true,
  isPoliticallyExposed: true,
};
export type Employment = typeof NO_EMPLOYMENT;

export const NO_PROFILE = {
  networthLiquid: '',
  networthTotal: '',
  investmentExperience: '',
  annualIncome: '',
};
export type InvestorProfile = typeof NO_PROFILE;

export const PROFILE_QUESTIONS: readonly {
  name: keyof InvestorProfile;
  label: string;
  options: Choices;
}[] = [
  { name: 'networthLiquid', label: 'Net worth - Liquid', options: AMOUNTS },
  { name: 'networthTotal', label: 'Net worth - Annual', options: AMOUNTS },
  { name: 'investmentExperience', label: 'Investment Experience', options: EXPERIENCE },
  { name: 'annualIncome', label: 'Annual income', options: AMOUNTS },
];

/** Every question must be answered and every declaration made. */
export const validateFormData = (values: Employment | InvestorProfile): boolean =>
  Object.values(values).every(Boolean);

/** The declarations and the consent are conditions of the form, so the request always states them. */
export const toRequest = (
  { employmentType, employmentStatus }: Employment,
  profile: InvestorProfile,
): InitializeUserRequest => ({
  employmentType,
  employmentStatus,
  usTaxPayer: false,
  ...profile,
  directorOf: null,
  politicallyExposedNames: null,
  rule14b: true,
  dataSharing: true,
  termsOfUse: true,
  privacyPolicy: true,
  customerAgreement: true,
  stockalTermsOfUse: true,
  marketDataAgreement: true,
});
