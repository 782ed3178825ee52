import type { Faq } from './faq';

/**
 * The app replaces any answer that contains "referral program" with a link to its own screen, so
 * only the first answer may contain it.
 */
export const referrals: Faq = {
  'Refer and earn': {
    'Is there a referral program?': 'Yes, we do have a referral program.',
    'Who can refer friends?':
      'Everybody whose KYC has been approved. Your personal link then appears under “Refer a friend”.',
    'What does my friend get?':
      '₹200 cashback and a discount of 0.25% on the first purchase of unlisted shares.',
    'What do I get?':
      'An incentive on what your friend invests within one year of signing up, up to ₹10,000 for each friend.',
    'When am I paid?':
      'Once a month, as vouchers. What you earn in one month reaches you by the 10th of the next.',
    'Where can I see my referrals?':
      'In the referral dashboard. It shows whom you have invited, who has signed up and what you have earned.',
    'Does this include fixed deposits?':
      'No. Fixed deposits have rewards and a link of their own. A friend belongs to the link through which they signed up.',
  },
};

/** The deposit referrals screen renders these verbatim: no markup, no "|". */
export const depositReferrals: Faq = {
  'How it works': {
    'How much do I earn?':
      '₹300 for the first friend who books a fixed deposit, ₹400 for the second, and ₹500 for every friend after that.',
    'When does a referral count?':
      'When your friend signs up through your link and the bank has confirmed their first deposit. Later deposits of the same friend do not count again.',
    'How many friends can I invite?': 'As many as you like. There is no limit to your rewards.',
  },
  'Your rewards': {
    'Where can I see them?':
      'Press “View Referral Dashboard”. It lists the friends you have invited and what each of them has brought you.',
    'My friend has booked, but I see no reward. Why?':
      'The bank may still be confirming the deposit, which can take until the next working day. Also check that your friend signed up through your link: a link that is opened after the sign-up does not count.',
    'Do bonds and shares count, too?':
      'Not here. They have rewards and a link of their own, under “Refer & Rewards” in the More menu.',
  },
};
