import { HOW_TO_INVEST } from '../../howToInvest';
import { supportEmail, supportPhones, webSite } from '../links';
import type { AnswerRun, FaqEntry, Reply } from '../types';

const gettingStarted: readonly AnswerRun[] = ['You can login to ', webSite, ' ', HOW_TO_INVEST];

const marketValue: readonly AnswerRun[] = [
  'To see the current market value of your MLD, sign in at ',
  webSite,
  ' and open the portfolio section.',
];

const support: readonly AnswerRun[] = [
  'Write to us at ',
  supportEmail,
  ' or call ',
  ...supportPhones,
];

/** Phone numbers are left unformatted. */
export const asPlainText = (runs: readonly AnswerRun[]) =>
  runs
    .map((run) => {
      if (typeof run === 'string') return run;
      return run.url?.startsWith('tel:') ? run.url.slice('tel:'.length) : run.text;
    })
    .join('');

/** The answers that are formatted differently in the general and the MLD FAQs. */
interface Replies {
  gettingStarted: Reply;
  marketValue: Reply;
  investments: Reply & { id?: string };
  support: Reply;
}

const otherFaqs = (replies: Replies): readonly FaqEntry[] => [
  { question: 'How do I get started?', ...replies.gettingStarted },
  {
    question: 'Is the whole process digital?',
    answer:
      'Yes. You sign up, complete your KYC, sign the documents and pay online. The only exceptions are very large NCD IPO applications, which need a paper form.',
  },
  {
    question: 'Who can invest?',
    answer:
      'Residents of India and NRIs who are at least 18 years old and have a PAN, a bank account and a demat account in their own name.',
  },
  {
    question: 'Which documents do I need?',
    answer:
      'Your PAN card, proof of your address, a bank account and your demat number. If you share your Aadhaar through DigiLocker, you do not have to upload the proof of address. We may ask for a bank statement if your account cannot be verified online.',
  },
  { question: 'Where can I see the market value of my MLD?', ...replies.marketValue },
  {
    question: 'Can NRIs invest?',
    answer:
      'Yes, with an NRO demat account. During KYC you also upload its client master list (CML), which you get from your broker or bank. Some issues are closed to NRIs or to residents of certain countries, so check the offer document first.',
  },
  {
    question: 'What charges do I have to pay?',
    answer:
      'Opening an account and investing are free of charge: the amount that you confirm is all you pay. If you sell a bond or an MLD before maturity through us, this costs 2% of its value. Your broker or bank may charge you for the demat account.',
  },
  { question: 'Where can I see my investments?', ...replies.investments },
  {
    question: 'Is investing through Parvel Money regulated?',
    answer:
      'Bonds, MLDs and NCD IPOs are regulated by SEBI. Parvel Money offers them as a partner of Kivo, an online bond platform provider registered with SEBI. Your bonds and MLDs are held in your own demat account, not by us. If we cannot settle a complaint, you can take it to SCORES, the complaints portal of SEBI.',
  },
  {
    question: 'How can I track my investments outside Parvel Money?',
    answer:
      'You see them wherever you see the rest of your demat account: in the app of your broker, in the online services of NSDL or CDSL, and in the consolidated account statement that the depositories send you by email.',
  },
  { question: 'How can I reach support?', ...replies.support },
];

export const OTHER_FAQS = otherFaqs({
  gettingStarted: { answer: { color: 'gray', runs: gettingStarted } },
  marketValue: { answer: { color: 'gray', runs: marketValue } },
  investments: { id: 'redirect', answer: 'Click here', redirect: true, segment: 'portfolio' },
  support: {
    answer: {
      color: 'gray',
      runs: ['Call us on ', ...supportPhones, ', or write to ', supportEmail],
    },
  },
});

export const MLD_OTHER_FAQS = otherFaqs({
  gettingStarted: {
    answer: { runs: gettingStarted },
    answer1: asPlainText(gettingStarted),
  },
  marketValue: { answer: { runs: marketValue } },
  investments: {
    answer: {
      color: 'secondary',
      runs: [{ text: 'Click here', variant: 'underlined' }, ' ', 'to view your investments.'],
    },
    redirect: true,
    segment: 'portfolio',
  },
  support: { answer: { runs: support }, answer1: asPlainText(support) },
});
