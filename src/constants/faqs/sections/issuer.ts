import type { FaqEntry } from '../types';

export const ISSUER = 'Parvel Financial';

interface Figures {
  date: string;
  /** The reporting period of `profit`. */
  period: string;
  assets: string;
  asksForSecurity?: boolean;
  profit: string;
  grossBadLoans: string;
  netBadLoans: string;
  netWorth: string;
}

function aboutIssuer(figures: Figures): readonly FaqEntry[] {
  const { date, period, asksForSecurity } = figures;
  return [
    {
      question: `What does ${ISSUER} do?`,
      answer: `${ISSUER} is a non-banking financial company (NBFC) that lends to individuals and small businesses. Customers apply online, and the company uses data to judge whether they can repay. It is registered with the RBI as a systemically important NBFC.`,
    },
    {
      question: `Who are the promoters of ${ISSUER}?`,
      answer: `${ISSUER} is the finance company of the group that Parvel Money belongs to, and the group is its promoter. If you invest in its debentures, platform and issuer are related: study the offer document as carefully as that of any other company.`,
    },
    {
      question: `How is ${ISSUER} rated?`,
      answer:
        'Its long-term debt is rated A+ with a stable outlook. Ratings in the A category stand for adequate safety and low credit risk. AA and AAA are the categories above it.',
    },
    {
      question: `How large are the assets under management of ${ISSUER}?`,
      answer: `${figures.assets} on ${date}. These are the loans that customers still have to repay, including those that other lenders fund and ${ISSUER} looks after.`,
    },
    ...(asksForSecurity
      ? [
          {
            question: 'How much of its lending is secured?',
            answer:
              'The offer document states the share of loans that are secured, mostly by property. The others are unsecured loans to individuals and small businesses. They earn more interest, but less comes back when a customer stops paying.',
          },
        ]
      : []),
    {
      question: `Is ${ISSUER} profitable?`,
      answer: `Yes. Its ${figures.profit} in ${period}.`,
    },
    {
      question: 'How many of its loans have gone bad?',
      answer: `On ${date}, customers were more than 90 days behind with ${figures.grossBadLoans} of the loans (gross non-performing assets). Part of that loss is already covered by provisions. Without this part, the figure was ${figures.netBadLoans} (net non-performing assets).`,
    },
    {
      question: `How much has ${ISSUER} borrowed?`,
      answer: `Its own funds amounted to ${figures.netWorth} on ${date}. The offer document compares its borrowings with them. The lower this leverage is, the larger the losses that a company can bear before its lenders are affected. Holders of its debentures are among them.`,
    },
    {
      question: 'What is its net interest margin?',
      answer:
        'The offer document states it with the key financial figures. It is the interest earned on loans less the interest paid on its own borrowings, as a yearly percentage of the loans. Running costs and bad loans have to be paid from it.',
    },
    {
      question: `Does ${ISSUER} have enough capital?`,
      answer:
        'The offer document states its capital adequacy ratio, while the RBI requires at least 15%. The ratio compares the capital of the company with its loans, in which riskier loans weigh more.',
    },
  ];
}

export const ABOUT_ISSUER = aboutIssuer({
  date: '31 March 2023',
  period: 'the year to 31 March 2023',
  assets: '₹6,062 crore',
  asksForSecurity: true,
  profit: 'profit before tax was ₹207 crore',
  grossBadLoans: '2.1%',
  netBadLoans: '0.9%',
  netWorth: '₹2,482 crore',
});

export const ABOUT_ISSUER_LATER = aboutIssuer({
  date: '31 December 2023',
  period: 'the nine months to 31 December 2023',
  assets: '₹7,941 crore',
  profit: 'profit after tax was ₹225 crore',
  grossBadLoans: '2.6%',
  netBadLoans: '1.2%',
  netWorth: '₹3,218 crore',
});
