import { SUPPORT_EMAIL } from '@/settings/company';
import { NPCI_IPO_FAQ, NPCI_IPO_PARTNERS } from '../links';
import type { FaqEntry } from '../types';

export const IPO_PROCESS: readonly FaqEntry[] = [
  {
    question: 'How do I apply for an NCD IPO with UPI?',
    answer:
      'Open the page of the IPO, choose the series and the units, and enter your PAN, demat number and UPI ID. After you confirm the bid, your UPI app receives a mandate request. When you accept it, your bank blocks the amount. It leaves your account only if NCDs are allotted to you.',
  },
  {
    question: 'Can I use the UPI ID that I already have?',
    answer:
      'Yes, if the bank account behind it is your own and both your bank and your UPI app support IPO mandates. Applications paid from the account of somebody else are rejected.',
  },
  {
    question: 'Which UPI apps can I use?',
    answer: {
      runs: [
        'You can use any UPI app that the National Payments Corporation of India (NPCI) allows for IPO applications.',
        '\n\n',
        { text: 'Click here to know more', variant: 'blue', url: NPCI_IPO_PARTNERS },
        '\n\n',
        'Note: your UPI ID may have at most 45 characters.',
      ],
    },
  },
  {
    question: 'How do I accept the mandate request?',
    answer:
      'Open the UPI app to which your UPI ID belongs, and look for the request under mandates or autopay. Check the amount and the name of the issue, accept, and enter your UPI PIN. Do this within 48 hours, and on the last day of the issue at once, as the time is shorter then.',
  },
  {
    question: 'I declined the mandate request by mistake. What can I do?',
    answer:
      'A declined request cannot be accepted later, and no money is blocked for it. Cancel the bid on the page of the IPO and place it again while the issue is open. You will receive a new request.',
  },
  {
    question: 'How much can I apply for with UPI?',
    answer:
      'From ₹10,000 up to ₹5 lakh in one application. For more you can place several applications, up to ₹10 lakh for each PAN.',
  },
  {
    question: 'How do I apply for more than the UPI limit?',
    answer: {
      runs: [
        'For more than ₹10 lakh you need an offline application form: place your bid in the app and follow the email that we send you, or ask for the form at ',
        { text: SUPPORT_EMAIL, variant: 'blue', url: `mailto:${SUPPORT_EMAIL}` },
      ],
    },
  },
  {
    question: 'What happens if I am allotted fewer NCDs than I applied for, or none?',
    answer:
      'You pay only for the NCDs that you receive, and the rest of the blocked amount is free again. NCDs are generally allotted in the order of the days on which people applied. Once an issue is oversubscribed, those who applied on that day share what is left. So it helps to apply early.',
  },
  {
    question: 'Where do I find my DP ID and client ID?',
    answer:
      'They make up your demat number of 16 characters: the first 8 are the DP ID, the last 8 the client ID. At CDSL the number has digits only, at NSDL it begins with “IN”. You find it in the profile section of the app of your broker, or on your demat statement.',
  },
  {
    question: 'My application was rejected. When is my money released?',
    answer:
      'Your bank lifts the block after the allotment is final, normally within a few working days after the issue closes. Nothing has left your account until then. If the amount stays blocked longer, contact your bank with your application number.',
  },
  {
    question: 'Where can I read more about IPO applications with UPI?',
    answer: {
      runs: [
        'NPCI answers many more questions on its web site.',
        '\n\n',
        { text: NPCI_IPO_FAQ, variant: 'blue', url: NPCI_IPO_FAQ },
      ],
    },
  },
  {
    question: 'Why are applications rejected?',
    answer:
      'Most often because the PAN does not match the demat account, the demat number is wrong or the account inactive, the mandate was not accepted in time, or the bank account belongs to somebody else.',
  },
  {
    question: 'I have not received a mandate request. What should I do?',
    answer:
      'Requests are sent during market hours and can take a few hours on busy days. If you applied before the issue opened, yours comes after the opening. Otherwise check that the UPI ID in your bid is correct. If it is not, cancel the bid and place it again.',
  },
  {
    question: 'How do I know whether NCDs were allotted to me?',
    answer:
      'The registrar of the issue publishes the allotment on its web site, where you can look it up with your PAN or application number. Allotted NCDs appear in your demat account shortly before trading in them begins.',
  },
];
