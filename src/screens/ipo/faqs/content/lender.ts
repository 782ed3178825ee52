import type { AssetFaqEntry } from '@/components/common/faq/FaqSection';
import { dashLines, factLines, letteredLines } from './answers';

// The questions that recur for every lender. Figures and ratings change faster than the app is
// released, so the answers explain each measure and say where to find it.

interface Profile {
  name: string;
  business: string;
  /** Adds a question on who owns the company. */
  owners?: 'promoters' | 'investors';
  strengths: string[];
  risks: string[];
  hasMargin?: boolean;
  /** The document with the loan book, the profit and the bad loans. */
  results?: string;
}

export function aboutLender(profile: Profile): AssetFaqEntry[] {
  const { name, owners, hasMargin, results = 'the offer document' } = profile;
  return [
    { question: `What does ${name} do?`, answer: profile.business },
    owners && {
      question: `Who are the ${owners} of ${name}?`,
      answer: `The shareholding pattern in the offer document names the ${owners} and their stakes. Owners with a large stake and the means to add capital can support a lender in a bad year, but they do not guarantee its debt.`,
    },
    {
      question: `What are the strengths of ${name}?`,
      answer: `Its kind of lending has these advantages:\n${dashLines(...profile.strengths)}`,
    },
    {
      question: 'What are the risks?',
      answer: dashLines(
        ...profile.risks,
        'A lender depends on being able to borrow. If its funding dries up, it may pay late or not at all.',
      ),
    },
    {
      question: `How is ${name} rated?`,
      answer:
        'The rating rationale gives the rating and the reasons for it. The scale runs from AAA, the safest, down to D for default, and BBB- is the lowest investment grade. A rating can change, so check the latest one with the agency.',
    },
    {
      question: 'How large are its assets under management?',
      answer: `You find the figure in ${results}. It is the total of the loans that customers still have to repay. Compare several years: a book that grows very fast can hide bad loans for a while.`,
    },
    {
      question: `Is ${name} profitable?`,
      answer: `See the profit after tax and the return on assets in ${results}. Profits are the first cushion against bad loans, so steady ones count for more than a single good year.`,
    },
    hasMargin && {
      question: 'What is its net interest margin?',
      answer:
        'The offer document states it with the key financial figures. It is the interest earned less the interest paid, as a yearly percentage of the loans. Running costs and bad loans have to be paid from it.',
    },
    {
      question: 'How good is the quality of its loans?',
      answer: `Look up the non-performing assets (NPA) in ${results}. Gross NPA is the share of loans that are more than 90 days overdue, net NPA what remains of it after provisions. Lower is better, but check how much was written off too.`,
    },
    {
      question: `Does ${name} have enough capital?`,
      answer:
        'The offer document states its capital adequacy ratio, which compares its capital with its loans, weighted by risk. The RBI generally requires at least 15% of such lenders. The further the ratio is above that, the larger the losses that the company can bear.',
    },
  ].filter((entry) => typeof entry === 'object');
}

export const OFFERING_QUESTION = 'What are the details of the offering?';

export const offering = (issuer: string, facts?: Record<string, string>): AssetFaqEntry => ({
  question: OFFERING_QUESTION,
  answer: factLines({
    Issuer: issuer,
    Instrument: 'Non-convertible debentures (NCDs)',
    'Coupon rate': 'See the term sheet in the offer document',
    'Payouts and maturity': 'See the payout schedule of the bond',
    'Credit rating': 'See the rating rationale',
    'Debenture trustee': 'Named in the offer document',
    ...facts,
  }),
});

export const SECURITY_COVER: AssetFaqEntry = {
  question: 'How is the bond secured?',
  answer:
    'The offer document names the assets that are pledged, usually loans that the issuer has given, and the security cover. A cover of 1.1 times means that ₹110 of assets stand behind every ₹100 owed. If the issuer defaults, the debenture trustee can claim them for the investors. This takes time and may not bring back the whole amount.',
};

export const COVENANTS: AssetFaqEntry = {
  question: 'Which covenants protect investors?',
  answer: `Covenants are conditions that the issuer must meet until maturity. If it breaks one, investors can usually ask for early repayment. The offer document lists those of this bond. Look for:\n${letteredLines(
    'a minimum capital adequacy ratio',
    'a limit on borrowings in relation to net worth',
    'a limit on bad loans',
    'a minimum credit rating',
    'a minimum stake for the promoters',
    'regular reports to the debenture trustee',
  )}`,
};

export const EARLY_SALE: AssetFaqEntry = {
  question: 'Can I sell before maturity?',
  answer:
    'Yes, through our liquidation program, which is described below. The price depends on interest rates and on the standing of the issuer on that day, so you may receive less than you invested.',
};
