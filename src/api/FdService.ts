import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData, strict } from '@/http/parseResponse';
import { createProductHost, productHeader } from '@/http/productHost';
import { shareText } from '@/platform/share';
import { pathSegment } from '@/utils/pathSegment';
import {
  dictionary,
  flag,
  type Infer,
  list,
  number,
  oneOf,
  record,
  required,
  row,
  text,
  textOrNumber,
} from '@/utils/schema';
import { faqQuestionsSchema } from './FAQService';
import { orNone } from './orNone';
import { referralActivitiesSchema, referralDetailsSchema } from './ReferralService';

/** A fixed deposit product. Rates are in percent per year. */
export const fdProductSchema = record({
  product: required(text),
  productType: oneOf('fd'),
  ISIN: text,
  trueISIN: text,
  displayName: text,
  logoUrl: text,
  /** "live", "upcoming" or "historical", in any letter case. */
  category: text,
  isActive: flag,
  order: number,
  /** Tenures in months; the two benefits are percentage points on top of the returns. */
  returnsAndTenure: list(
    record({
      tenure: number,
      /** Defaults to 0 so that the tenure still gets a row in the table. */
      returns: required((value) => number(value) ?? 0),
      seniorCitizenBenefits: number,
      womenBenefits: number,
    }),
  ),
  productTagLine: text,
  /** Tags and highlights are read by index. */
  productTags: row(record({ tag: text })),
  lockIn: text,
  minAmt: number,
  highlights: row(record({ text })),
  whyInvest: list(record({ imageUrl: text, header: text, subHeader: text })),
  /** Link into the partner's app. Without it the deposit can't be booked. */
  appDeepLink: text,
  issueCategory: text,
  rating: text,
});
export type FdProduct = Infer<typeof fdProductSchema>;

/** A deposit held by the user. */
export const fdHoldingSchema = record({
  displayName: text,
  logoUrl: text,
  amount: number,
  maturity: text,
  /** Begins with the number of months. */
  tenure: text,
});
export type FdHolding = Infer<typeof fdHoldingSchema>;

export const fdNetWorthSchema = record({
  totalInvestedAmount: record({ amount: required(number) }),
  totalInterestEarned: record({ amount: required(number) }),
  currentAmount: record({ amount: required(number) }),
});
export type FdNetWorth = Infer<typeof fdNetWorthSchema>;

export const fdTransactionSchema = record({
  displayName: text,
  createdAt: text,
  type: text,
  amount: number,
  tenureParsed: record({ years: textOrNumber, months: textOrNumber, days: textOrNumber }),
  /** "pending", "success", "failed" or "cancelled". */
  status: text,
  orderId: text,
});
export type FdTransaction = Infer<typeof fdTransactionSchema>;

export const fdTestimonialSchema = record({
  desc: text,
  image: text,
  name: text,
  profile: text,
});
export type FdTestimonial = Infer<typeof fdTestimonialSchema>;

/** The user's session at the deposit partner. Only the partner's SDK uses the token. */
export const fdPartnerSessionSchema = record({
  upswingUserId: text,
  guestSessionToken: text,
  kycStatus: text,
});
export type FdPartnerSession = Infer<typeof fdPartnerSessionSchema>;

type Query = Record<string, string | number>;

const host = createProductHost('fd', 'fd');

/** Fixed deposits. */
export const FdService = {
  setEndPoint: host.setEndPoint,

  getFd: (params?: Query) =>
    host.get('fixedDeposits/fd', { params }).then(parseData(strict(list(fdProductSchema)))),

  getFaq: (params?: Query) =>
    host.get('faqs/generic?productType=fd', { params }).then(parseData(faqQuestionsSchema)),

  getProductFaq: (params: Query | undefined, section: string) =>
    host
      .get(`faqs/${pathSegment(section)}?productType=fd`, { params })
      .then(parseData(faqQuestionsSchema)),

  getFDCards: () =>
    orNone(host.get('fixedDeposits/fd/users/portfolio')).then(
      parseData(strict(dictionary(fdHoldingSchema))),
    ),

  getFdPortfolio: (params?: Query) =>
    orNone(host.get('zefbonds/fd/users/getNetWorth', { params, headers: productHeader() })).then(
      parseData(fdNetWorthSchema),
    ),

  getFdTimeLine: (filter?: { product?: string }) =>
    orNone(host.get(`fixedDeposits/fd/users/transactions/${pathSegment(filter?.product)}`)).then(
      parseData(list(fdTransactionSchema)),
    ),

  getTestimonials: () =>
    host
      .get('content/testimonials?productType=fd')
      .then(parseData(record({ testimonials: list(fdTestimonialSchema) }))),

  getFdToken: () =>
    host
      .post('zefbonds/fd/registerUserForFD', {}, { headers: productHeader(), ...NO_TIMEOUT })
      .then(parseData(fdPartnerSessionSchema)),

  prePopulateFdDemographics: (upswingUserId?: string) =>
    host.post(
      'zefbonds/fd/users/prePopulateFdDemographics',
      { upswingUserId },
      { headers: productHeader() },
    ),

  refer: ({ refCode, friendEmail }: { refCode: string; friendEmail: string }) =>
    host.post('ref/fd/tag', { refCode, referral: friendEmail }),

  getOneLink: () =>
    host.get('ref/fd/getOneLink').then(parseData(record({ fd: record({ oneLink: text }) }))),

  getReferrals: () => host.get('ref/fd/myReferrals').then(parseData(referralDetailsSchema)),

  getReferralActivities: () =>
    host.get('ref/fd/activity').then(parseData(referralActivitiesSchema)),

  getReferralFaq: (params?: Query) =>
    host.get('faqs/referral?productType=fd', { params }).then(parseData(faqQuestionsSchema)),

  /** Opens the share sheet with a fixed deposit invite. */
  getInviteLink: (link: string) =>
    shareText({
      title: 'Invite Parvel Money',
      message: `Hey!\nParvel Money is offering returns of up to 9.2% p.a. on Fixed Deposits. 🌟\n\nSignup on Parvel Money using this referral link and start investing. 💰\n${link}`,
    }),
};
