/*
 * Checks the answers of an application step by step and returns the message for the first rule
 * that is broken, or undefined if none is. Completeness comes first, so the comparison of amounts
 * at the end works on values known to be numeric.
 */
import type { InitializeUserRequest } from '@/api/USStocksService';

const INDUSTRIES =
  'AGRICULTURE MINING UTILITIES CONSTRUCTION MANUFACTURING WHOLESALE RETAIL TRANSPORT INFORMATION FINANCE REAL_ESTATE PROFESSIONAL MANAGEMENT EDUCATION HEALTH ART FOOD PUBLIC WASTE';
const AMOUNTS = '4999 99999 199999 200000';

/** The values that the partner accepts for each question. */
const ANSWERS = {
  employmentType: INDUSTRIES,
  employmentStatus: 'EMPLOYED RETIRED STUDENT UNEMPLOYED SELF_EMPLOYED',
  networthLiquid: AMOUNTS,
  networthTotal: AMOUNTS,
  annualIncome: AMOUNTS,
  investmentExperience: 'NONE YRS_1_2 YRS_3_5 YRS_5_10 YRS_10_',
} satisfies Partial<Record<keyof InitializeUserRequest, string>>;

const AGREEMENTS = [
  'rule14b',
  'dataSharing',
  'termsOfUse',
  'privacyPolicy',
  'customerAgreement',
  'stockalTermsOfUse',
  'marketDataAgreement',
] as const satisfies (keyof InitializeUserRequest)[];

/** Returns the refusal message if the partner declines this application. */
export function validateApplication(
  application: Partial<InitializeUserRequest>,
): string | undefined {
  const questions = Object.keys(ANSWERS) as (keyof typeof ANSWERS)[];
  // An absent answer becomes the text "undefined" and an empty one stays empty; neither is in a
  // list, so both count as incomplete.
  const isComplete = questions.every((name) =>
    ANSWERS[name].split(' ').includes(String(application[name])),
  );
  if (!isComplete) return 'Please answer all questions about your employment and finances.';
  // Only an explicit false passes, so leaving the question out is refused too.
  if (application.usTaxPayer !== false) return 'Taxpayers of the USA cannot open this account.';
  if (!AGREEMENTS.every((name) => application[name] === true)) {
    return 'Please accept the terms of the partner and the broker.';
  }
  // Compared as strings, "200000" would sort below "99999". Equal amounts are accepted.
  if (Number(application.networthLiquid) > Number(application.networthTotal)) {
    return 'Your liquid net worth cannot be higher than your whole net worth. Please check your answers.';
  }
  return undefined;
}
