import { NO_TIMEOUT } from '@/http/noTimeout';
import { createProductHost, forProduct } from '@/http/productHost';
import { shareText } from '@/platform/share';
import { pathSegment } from '@/utils/pathSegment';
import type { FaqQuestions } from './FAQService';
import type { ReferralActivities, ReferralDetails } from './ReferralService';

/** A fixed deposit on offer. Rates are percent a year. */
export interface FdProduct {
  product: string;
  productType: 'fd';
  ISIN?: string;
  trueISIN?: string;
  displayName?: string;
  logoUrl?: string;
  category?: 'live' | 'upcoming' | 'historical';
  isActive?: boolean;
  order?: number;
  /** Tenures in months; the two benefits are percentage points on top of the returns. */
  returnsAndTenure?: {
    tenure: number;
    returns: number;
    seniorCitizenBenefits?: number;
    womenBenefits?: number;
  }[];
  productTagLine?: string;
  productTags?: { tag: string }[];
  lockIn?: string;
  minAmt?: number;
  highlights?: { text: string }[];
  whyInvest?: { imageUrl: string; header: string; subHeader: string }[];
  /** Its page at the partner. Without one it can't be booked from the app. */
  appDeepLink?: string;
  issueCategory?: string;
  rating?: string;
}

/** A deposit that the user has. */
export interface FdHolding {
  displayName?: string;
  logoUrl?: string;
  amount?: number;
  maturity?: string;
  /** Begins with the number of months. */
  tenure?: string;
}

export interface FdNetWorth {
  totalInvestedAmount?: { amount: number };
  totalInterestEarned?: { amount: number };
  currentAmount?: { amount: number };
}

export interface FdTransaction {
  displayName?: string;
  createdAt?: string;
  type?: string;
  amount?: number;
  tenureParsed?: Partial<Record<'years' | 'months' | 'days', number | string>>;
  status?: 'pending' | 'success' | 'failed' | 'cancelled';
  orderId?: string;
}

export interface FdTestimonial {
  desc?: string;
  image?: string;
  name?: string;
  profile?: string;
}

/** Who the user is at the deposit partner. The token is for the partner's SDK alone. */
export interface FdPartnerSession {
  upswingUserId?: string;
  guestSessionToken?: string;
  kycStatus?: string | null;
}

type Query = Record<string, string | number>;

const host = createProductHost('fd', 'fd');

/** Fixed deposits. Every request returns the server's answer untouched. */
export const FdService = {
  setEndPoint: host.setEndPoint,

  getFd: (params?: Query) => host.get<FdProduct[]>('fixedDeposits/fd', { params }),

  getFaq: (params?: Query) => host.get<FaqQuestions>('faqs/generic?productType=fd', { params }),

  getProductFaq: (params: Query | undefined, section: string) =>
    host.get<FaqQuestions>(`faqs/${pathSegment(section)}?productType=fd`, { params }),

  getFDCards: () => host.get<Record<string, FdHolding>>('fixedDeposits/fd/users/portfolio'),

  getFdPortfolio: (params?: Query) =>
    host.get<FdNetWorth>('zefbonds/fd/users/getNetWorth', { params, headers: forProduct() }),

  getFdTimeLine: (filter?: { product?: string }) =>
    host.get<FdTransaction[]>(
      `fixedDeposits/fd/users/transactions/${pathSegment(filter?.product)}`,
    ),

  getTestimonials: () =>
    host.get<{ testimonials?: FdTestimonial[] }>('content/testimonials?productType=fd'),

  getFdToken: () =>
    host.post<FdPartnerSession>(
      'zefbonds/fd/registerUserForFD',
      {},
      { headers: forProduct(), ...NO_TIMEOUT },
    ),

  prePopulateFdDemographics: (upswingUserId?: string) =>
    host.post(
      'zefbonds/fd/users/prePopulateFdDemographics',
      { upswingUserId },
      { headers: forProduct() },
    ),

  refer: ({ refCode, friendEmail }: { refCode: string; friendEmail: string }) =>
    host.post('ref/fd/tag', { refCode, referral: friendEmail }),

  getOneLink: () => host.get<{ fd?: { oneLink?: string } }>('ref/fd/getOneLink'),

  getReferrals: () => host.get<ReferralDetails>('ref/fd/myReferrals'),

  getReferralActivities: () => host.get<ReferralActivities>('ref/fd/activity'),

  getReferralFaq: (params?: Query) =>
    host.get<FaqQuestions>('faqs/referral?productType=fd', { params }),

  /** Invites a friend to deposits by whichever app the user picks. */
  getInviteLink: (link: string) =>
    shareText({
      title: 'Invite Parvel Money',
      message: `Hey!\nParvel Money is offering returns of up to 9.2% p.a. on Fixed Deposits. 🌟\n\nSignup on Parvel Money using this referral link and start investing. 💰\n${link}`,
    }),
};
