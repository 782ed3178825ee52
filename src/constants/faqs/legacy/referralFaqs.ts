/*
 * Answers questions about the referral program for bonds. Most of the answers are plain strings;
 * those that offer contact details are lists of runs, so that phone numbers and the e-mail address
 * can be pressed. The contacts come from the shared links, so a changed number reaches both of
 * these answers without an edit here.
 */
import { supportEmail, supportPhones } from '../links';
import type { FaqEntry } from '../types';

/**
 * The ids have gaps (1, 3, 4, 6 and so on), so they are not positions. The phone numbers are
 * spread because they form a list that already contains its " or " separators: two numbers give
 * number, " or ", number, followed by ", or write to " and the address. The answers share their
 * terms and have to change together: a friend who signs up on 10 March and first invests on 10
 * June leaves about nine months of incentives.
 */
export const ReferralFAQs: readonly FaqEntry[] = [
  {
    id: 1,
    question: 'What counts as a successful referral, and how long do I earn from it?',
    answer:
      'A referral is successful when a friend signs up through your referral link and invests in bonds. You earn an incentive on every bond investment that this friend makes within one year of signing up.',
  },
  {
    id: 3,
    question: 'How and when are the incentives paid?',
    answer:
      'As vouchers, once a month. What you earn in one month reaches you by the 10th of the next.',
  },
  {
    id: 4,
    question: 'When does the one-year period start?',
    answer:
      'On the day your friend signs up, even if the first investment comes later. The year is counted for each friend separately.',
  },
  {
    id: 6,
    question: 'How can I track my incentive?',
    answer:
      'Open the referral dashboard through the link above these questions. It shows the friends you have invited, whether they have signed up, and what you have earned.',
  },
  {
    id: 7,
    question: 'Whom can I ask about the referral program?',
    answer: {
      runs: [
        'Our support team can look up your referrals for you. Call ',
        ...supportPhones,
        ', or write to ',
        supportEmail,
      ],
    },
  },
  {
    id: 8,
    question: 'Is the referral program for bonds the same as the one for fixed deposits?',
    answer:
      'No, they are separate programs, each with its own referral link and rewards. A friend stays in the program through which you referred them, even if they later invest in the other product.',
  },
  {
    id: 9,
    question: 'Why can I not see my referral link for bonds?',
    answer: {
      runs: [
        'The link appears once your KYC for bonds is complete. If it is complete and the link is still missing, call ',
        ...supportPhones,
        ', or write to ',
        supportEmail,
      ],
    },
  },
];
