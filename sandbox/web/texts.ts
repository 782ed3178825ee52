import { disclaimers } from '../firebase/content/disclaimers';

export interface Text {
  /** Path relative to the website or, for a post, to "blog/". */
  slug: string;
  title: string;
  /** Shown under the title. */
  lead: string;
  sections: { heading: string; paragraphs: string[] }[];
}

export const TEXTS: Text[] = [
  {
    slug: 'about',
    title: 'About us',
    lead: 'Parvel Money helps people in India put their savings to work beyond the savings account.',
    sections: [
      {
        heading: 'What we offer',
        paragraphs: [
          'Fixed deposits, corporate bonds, market-linked debentures, unlisted shares, digital gold and silver, and US stocks: in one app, with one KYC and one portfolio.',
          'Most of these were hard to reach for retail investors, because the minimum amounts were high and the paperwork long. With us you sign up in minutes, and many products start at a few hundred rupees.',
        ],
      },
      {
        heading: 'How we choose',
        paragraphs: [
          'Our research team reads the balance sheet, the rating report and the terms of every issue before it is listed in the app. Much of what is offered to us is turned down.',
          'Every product page shows the issuer, the rating, the payout dates and the risks, so that you can decide for yourself.',
        ],
      },
      {
        heading: 'Where your money is',
        paragraphs: [
          'Never with us. You pay the issuer, the clearing corporation or the partner directly. Deposits are booked in your name, and securities are credited to your own demat account.',
        ],
      },
    ],
  },
  {
    slug: 'terms-of-use',
    title: 'Terms of use',
    lead: 'These terms hold between you and Parvel Money when you use our app or our web site.',
    sections: [
      {
        heading: '1. Your account',
        paragraphs: [
          'You need to be at least 18 years old and to give your own name, PAN, mobile number and bank account. Keep your one-time codes to yourself: our team never asks for them.',
        ],
      },
      {
        heading: '2. KYC',
        paragraphs: [
          'The law asks us to verify your identity before you invest. You allow us to check your details with the Income Tax Department, KYC registration agencies, DigiLocker, your bank and your depository, and to share them with the issuer or partner whose product you buy.',
        ],
      },
      {
        heading: '3. Orders and payments',
        paragraphs: [
          'An order is binding once you have confirmed and paid it. Payments have to come from a bank account in your own name. If an order cannot be carried out, the amount is refunded to the account that it came from.',
          'Prices and yields change. What counts is the price shown when you confirm the order.',
          'Under our liquidation program you can sell bonds and market-linked debentures before maturity, at their value on that day. We deduct a fee of 2% of the amount. Protection of the principal and minimum returns hold only at maturity.',
        ],
      },
      {
        heading: '4. Risks',
        paragraphs: [
          'Investments in debt securities are subject to risks including delay and/or default in payment. Investments in the securities market are subject to market risks. Read all the related documents carefully before investing.',
          'We explain products; we do not give investment, legal or tax advice, and we do not guarantee any return.',
        ],
      },
      {
        heading: '5. Referrals and offers',
        paragraphs: [
          'Benefits are credited after the first investment of the person whom you referred. They may be limited in time or amount, and are cancelled where the programme is misused.',
        ],
      },
      {
        heading: '6. Closing your account',
        paragraphs: [
          'You may delete your account at any time. Your securities and deposits stay yours. Records that the law obliges us to keep are kept for the period that it lays down.',
        ],
      },
      {
        heading: '7. Law and disputes',
        paragraphs: [
          'These terms are governed by the laws of India. Please write to our support team first: most matters are settled within a few working days.',
        ],
      },
    ],
  },
  {
    slug: 'privacy-policy',
    title: 'Privacy policy',
    lead: 'What we know of you, what we need it for, and who else sees it.',
    sections: [
      {
        heading: '1. What we collect',
        paragraphs: [
          'Your name, mobile number and e-mail address when you sign up. For your KYC also your PAN, date of birth, address, bank account and demat account, with the documents that prove them.',
          'From your phone: its model, the version of the app, and which pages of the app you open.',
        ],
      },
      {
        heading: '2. What we use it for',
        paragraphs: [
          'To verify your identity as the law demands, to carry out your orders, and to tell you how they are getting on. We never sell your data.',
        ],
      },
      {
        heading: '3. Who else sees it',
        paragraphs: [
          'The issuer or partner whose product you buy, the KYC registration agencies, your bank and your depository: each of them only what it needs.',
        ],
      },
      {
        heading: '4. How long we keep it',
        paragraphs: [
          'As long as you have an account. After that, only the records that the law obliges us to keep, and for no longer than it lays down.',
        ],
      },
      {
        heading: '5. Your rights',
        paragraphs: [
          'You can ask for a copy of your data, have mistakes corrected, and take back any consent. Our support team answers within one working day.',
        ],
      },
    ],
  },
  {
    slug: 'disclaimer',
    title: 'Disclaimer',
    lead: disclaimers.generic,
    sections: [
      { heading: 'Bonds', paragraphs: [disclaimers.bonds] },
      { heading: 'Fixed deposits', paragraphs: [disclaimers.fd] },
      { heading: 'Unlisted shares', paragraphs: [disclaimers.unlistedEquity] },
      { heading: 'Gold and silver', paragraphs: [disclaimers.bullion] },
      { heading: 'US stocks', paragraphs: [disclaimers.usstocks] },
    ],
  },
];

export interface Post extends Text {
  topic: string;
  minutes: number;
  /** Relative to "app/images/" on the asset host. */
  picture: string;
}

export const POSTS: Post[] = [
  {
    slug: 'how-bond-yields-work',
    title: 'Coupon or yield: which one do you earn?',
    lead: 'A bond pays 10%, its page says 11.2%. Both figures are right, but only one of them is yours.',
    topic: 'Bonds',
    minutes: 3,
    picture: 'webp/home/product-bonds.webp',
    sections: [
      {
        heading: 'The coupon belongs to the bond',
        paragraphs: [
          'The coupon is the interest that the issuer pays on the face value. A bond with a face value of ₹1,000 and a coupon of 10% pays ₹100 a year, whoever holds it and whatever they paid.',
        ],
      },
      {
        heading: 'The yield belongs to you',
        paragraphs: [
          'If you buy the same bond for ₹970, you still receive ₹100 a year, and ₹1,000 at maturity. Measured against the ₹970 that left your account, you earn more than 10%. Had you paid ₹1,030, you would earn less.',
          'The yield to maturity takes all of this into account: the price, every coupon with its date, and the principal at the end. That is why we show it, and not the coupon, as the return.',
        ],
      },
      {
        heading: 'When the yield does not come true',
        paragraphs: [
          'It assumes that the issuer pays on time and that you hold the bond until maturity. If you sell earlier, the price on that day decides. And a yield far above that of similar bonds is a question, not a gift: look at the rating and the reasons behind it.',
        ],
      },
    ],
  },
  {
    slug: 'fd-rates-at-ten-year-high',
    title: 'Fixed deposits pay more than they have in ten years',
    lead: 'Small finance banks compete for savings, and their customers gain.',
    topic: 'Fixed deposits',
    minutes: 2,
    picture: 'webp/home/product-fd.webp',
    sections: [
      {
        heading: 'How high interest is',
        paragraphs: [
          'The best deposits now earn senior citizens 9.20% a year. Four years ago the highest rate was 7%.',
          'Large banks pay almost two percentage points less. They have enough deposits; smaller ones have to win theirs.',
        ],
      },
      {
        heading: 'Why now may be the time',
        paragraphs: [
          'The rate of a fixed deposit stays the same until maturity. Whoever books before rates fall keeps the high one, for up to five years.',
          'Nobody knows when they will. Several deposits with different tenures spread that risk.',
        ],
      },
    ],
  },
  {
    slug: 'is-your-fd-insured',
    title: 'Is your fixed deposit insured?',
    lead: 'With a bank yes, up to ₹5 lakh. With an NBFC no. What this means for how you spread your savings.',
    topic: 'Fixed deposits',
    minutes: 2,
    picture: 'webp/home/product-fd.webp',
    sections: [
      {
        heading: 'Banks: insured up to ₹5 lakh',
        paragraphs: [
          'The Deposit Insurance and Credit Guarantee Corporation (DICGC), owned by the RBI, insures deposits with commercial banks, small finance banks and co-operative banks. The limit is ₹5 lakh per depositor and bank, and counts everything that you have there: savings account, FDs and interest.',
          'Two FDs of ₹4 lakh with one bank are therefore insured up to ₹5 lakh together. With two different banks, both are insured in full.',
        ],
      },
      {
        heading: 'NBFCs: look at the rating',
        paragraphs: [
          'Deposits with finance companies often pay more and are not insured. Here the credit rating tells you how a rating agency judges the ability to pay. Choose a high rating and a tenure that you can wait for.',
        ],
      },
    ],
  },
  {
    slug: 'before-you-buy-unlisted-shares',
    title: 'Five questions before you buy unlisted shares',
    lead: 'Buying into a company before its IPO can pay off. It can also tie up your money for years.',
    topic: 'Unlisted shares',
    minutes: 4,
    picture: 'webp/home/product-unlisted.webp',
    sections: [
      {
        heading: '1. Can I do without this money?',
        paragraphs: [
          'There is no exchange on which you could sell tomorrow. Finding a buyer may take weeks, and nobody can promise you an IPO or its date.',
        ],
      },
      {
        heading: '2. How does the company earn?',
        paragraphs: [
          'Read at least two years of results. Growing sales with growing losses is a different bet from a company that makes a profit.',
        ],
      },
      {
        heading: '3. What do listed rivals cost?',
        paragraphs: [
          'Compare price to earnings and price to book with companies of the same trade that are listed. A much higher figure needs a reason.',
        ],
      },
      {
        heading: '4. What happens after an IPO?',
        paragraphs: [
          'Shares bought before an IPO are locked in for six months from the allotment. The price may well be lower when you are free to sell.',
        ],
      },
      {
        heading: '5. How much of my savings is it?',
        paragraphs: [
          'Keep single companies small. A basket spreads the risk, though it does not remove it.',
        ],
      },
    ],
  },
];
