/*
 * Supplies what a new user sees around sign-up: the slides before it and the survey after it. The
 * slides are built on call, because their animations and pictures need addresses; the questions
 * are plain data. In the survey the outer array is the pages and each inner array the questions of
 * one page, so the first page asks one question and the second asks two.
 */
import type { Urls } from '../../urls';

/**
 * Shared by the three slides, so the line stays the same while the user moves through them. Line
 * breaks in the slide titles are part of the text and set where a title wraps.
 */
const footerText = 'Trusted by 1.5 Lakh+ happy users';

/** The slides before sign-in. */
export const splashScreens = ({ picture }: Urls) => [
  {
    title: 'Stability meets\nhigh returns',
    subTitle: 'Fixed deposits and rated bonds that pay on fixed dates, chosen by our research team',
    lottieUrl: picture('animations/landing-1.json'),
    imageUrl: picture('webp/login/slide1.webp'),
    desc: '',
    footerText,
  },
  {
    title: 'Your money stays\nin your name',
    subTitle:
      'Deposits are booked with the bank, securities are credited to your own demat account',
    lottieUrl: picture('animations/landing-2.json'),
    imageUrl: picture('webp/login/slide2.webp'),
    desc: '',
    footerText,
  },
  {
    title: 'Everything\nin one app',
    subTitle: 'Bonds, FDs, unlisted shares, gold and US stocks, with one KYC and one portfolio',
    lottieUrl: picture('animations/landing-3.json'),
    imageUrl: picture('webp/login/slide3.webp'),
    desc: '',
    footerText,
  },
];

/** Pages of questions after sign-up. */
export const npsQuestions = [
  [
    {
      qId: 'goal',
      question: 'What brings you to Parvel Money?',
      multiselect: false,
      answers: [
        { val: 'Better returns than my savings account' },
        { val: 'A regular income' },
        { val: 'Safety for my savings' },
        { val: 'Shares before they are listed' },
        { val: 'I need a loan', eventName: 'Survey_Needs_Loan' },
      ],
    },
  ],
  [
    {
      qId: 'products',
      question: 'Which products interest you?',
      multiselect: true,
      answers: [
        { val: 'Fixed deposits' },
        { val: 'Bonds' },
        { val: 'Unlisted shares' },
        { val: 'Gold and silver' },
        { val: 'US stocks' },
      ],
    },
    {
      qId: 'horizon',
      question: 'How long would you like to invest?',
      multiselect: false,
      answers: [{ val: 'Up to 1 year' }, { val: '1 to 3 years' }, { val: 'More than 3 years' }],
    },
  ],
];
