/*
 * Supplies the configuration for selling: the promoted deposit, payment modes for unlisted shares,
 * badges, the cards around a purchase and the referral texts. Badges and order messages take their
 * codes and names from the share definitions, so they follow changes there. Parts with pictures
 * are functions of Urls, the rest are constants.
 */
import { kelvara } from '../../shares/companies/kelvara';
import { ondira } from '../../shares/companies/ondira';
import { tarvika } from '../../shares/companies/tarvika';
import { BASKETS, COMPANIES } from '../../shares/securities';
import type { Urls } from '../../urls';

/**
 * The product code is that of a deposit issuer, the same one for which the tests request an FAQ.
 * The picture is also the first of the deposit screen's banners, so replacing the file changes
 * both places.
 */
export const fdPriorityProduct = ({ picture }: Urls) => ({
  productCode: 'UTKSIN',
  image: picture('webp/fd/highlights/fd-highlight-1.webp'),
});

/** Payment modes for unlisted shares. A mode's note is shown from the configured amount upwards. */
export const unlistedEquities = {
  paymentModes: [
    { label: 'UPI', value: 'upi', enabled: true, note: '', amountLimitForNote: 0 },
    {
      label: 'Net banking',
      value: 'netbanking',
      enabled: true,
      note: 'Many banks limit net banking payments to ₹5 lakh a day.',
      amountLimitForNote: 500000,
    },
    {
      label: 'NEFT / RTGS',
      value: 'neft',
      enabled: true,
      note: 'Please choose RTGS with your bank for amounts of ₹2 lakh and above.',
      amountLimitForNote: 200000,
    },
  ],
  paymentNote:
    'Please pay from a bank account in your own name. Payments from other accounts are refunded.',
};

/** Badges on the cards of the shares that are offered after a purchase. */
export const unlistedEquityBadges = [
  { isin: kelvara.ISIN, badgeTitle: 'Most bought', variant: 'success' },
  { isin: ondira.ISIN, badgeTitle: 'Trending', variant: 'primary' },
  { isin: tarvika.ISIN, badgeTitle: 'High risk', variant: 'warning' },
];

/**
 * Makes one entry for each company and basket in the category live, companies first; those in
 * other categories get no message. The product code identifies the entry, and the two texts differ
 * for a first order and a later one. The referral and the product card each call this, so they
 * carry equal messages in separate arrays, and a share that goes live gets its text in both
 * without an edit here.
 */
const orderMessages = () =>
  [...COMPANIES, ...BASKETS]
    .filter(({ category }) => category === 'live')
    .map(({ product, name }) => ({
      productCode: product,
      subHeader: `Your new order for ${name} is placed.`,
      firstTxnMessage: `Congratulations on your first order for ${name}.`,
    }));

/** Shown when the user leaves a share's screen, and after a purchase. */
export const plgCards = ({ picture }: Urls) => ({
  txnDropCard: {
    label1: '5000 investors bought this share last month',
    label2: 'Do you want to leave without investing?',
    headerIcon: picture('plg+modals/new-share-cart1.png'),
    imagePadding: 150,
    showCallSupport: true,
  },
  referralCard: {
    headerTitle: 'Thank you for investing!',
    headerIcon: picture('plg+modals/new-share-cart1.png'),
    bodyTitle: 'Invite a friend and earn rewards',
    imageUri: picture('plg+modals/announce2.png'),
    subHeader: orderMessages(),
  },
  productCard: {
    headerTitle: 'Thank you for investing!',
    headerIcon: picture('plg+modals/new-share-cart1.png'),
    bodyTitle: 'Others also looked at',
    imageUri: '',
    subHeader: orderMessages(),
  },
});

/**
 * The text ends in a colon, so the user's link has to follow directly. The ₹200 cashback is also
 * promised in the referral FAQ; the two amounts are separate strings and have to be changed
 * together.
 */
export const referralContent = {
  referralContent:
    'I invest in bonds, FDs and unlisted shares with Parvel Money. Sign up with my link and get ₹200 cashback on your first purchase of unlisted shares:',
};

/** How the referral programme works, in slides. */
export const testReferSlides = ({ picture }: Urls) => [
  {
    title: 'Share your link',
    description: 'Send it to friends and family by WhatsApp, SMS or e-mail.',
    image: picture('plg+modals/announce2.png'),
  },
  {
    title: 'Your friend invests',
    description: 'They complete their KYC and make their first investment.',
    image: picture('plg+modals/new-share-cart1.png'),
  },
  {
    title: 'Both of you earn',
    description: 'You receive your reward, and your friend a benefit on the first transaction.',
    image: picture('refer/Refer-Image-banner.png'),
  },
];
