import type { IconName } from '@/assets/glyphs';

export type UserStateName =
  | 'NEW'
  | 'PENDING'
  | 'DOC_ERROR'
  | 'USER_ONBOARDED'
  | 'ORDER_ATTEMPT'
  | 'ORDER_PENDING'
  | 'ORDER_APPROVED'
  | 'ORDER_REJECTED';

/** Users in these states can't have bought anything. */
export const isUnapproved = (state: UserStateName | '') =>
  state === 'NEW' || state === 'DOC_ERROR' || state === 'PENDING';

/** The banner on an asset's page that shows the user's KYC or order status and the next step. */
export interface UserStateBanner {
  state: UserStateName;
  icon: IconName;
  backgroundColor: string;
  /** The message. */
  cta1: string;
  /** The call to action. Without it the banner is not pressable. */
  cta2?: string;
}

interface TintedBanner extends UserStateBanner {
  iconColor: string;
  ctaColor: string;
}

export const BOND_USER_STATE: Readonly<Record<UserStateName, UserStateBanner>> = {
  NEW: {
    state: 'NEW',
    icon: 'alert-circle',
    backgroundColor: '#F6850A',
    cta1: 'Your KYC is not verified, it takes a few minutes to get you started.',
    cta2: 'Click here to start now.',
  },
  PENDING: {
    state: 'PENDING',
    icon: 'alert-circle',
    backgroundColor: '#F6850A',
    cta1: 'Thank you for sharing your details, your KYC is under verification',
  },
  USER_ONBOARDED: {
    state: 'USER_ONBOARDED',
    icon: 'check-circle',
    backgroundColor: '#2FAB73',
    cta1: 'Congratulations! Your account is verified.',
    cta2: 'Click here to start investing.',
  },
  DOC_ERROR: {
    state: 'DOC_ERROR',
    icon: 'close-circle',
    backgroundColor: '#FF250F',
    cta1: 'Your KYC is rejected.',
    cta2: 'Click here to re-upload your documents.',
  },
  ORDER_ATTEMPT: {
    state: 'ORDER_ATTEMPT',
    icon: 'close-circle',
    backgroundColor: '#FF250F',
    cta1: 'Sorry, your order is not placed.',
    cta2: 'Click here to place a new order.',
  },
  ORDER_PENDING: {
    state: 'ORDER_PENDING',
    icon: 'check-circle',
    backgroundColor: '#F6850A',
    cta1: 'Your order is placed successfully. It will be processed subject to the realization of payment.',
    cta2: 'Click here to view details.',
  },
  ORDER_APPROVED: {
    state: 'ORDER_APPROVED',
    icon: 'check-circle',
    backgroundColor: '#2FAB73',
    cta1: 'Congratulations! Your order is processed, and it will reflect in 3 working days.',
    cta2: 'Click here to view details.',
  },
  ORDER_REJECTED: {
    state: 'ORDER_REJECTED',
    icon: 'close-circle',
    backgroundColor: '#FF250F',
    cta1: 'Sorry, your order is rejected. Any amount debited will be refunded within 3-5 working days.',
    cta2: 'Click here to place a new order.',
  },
};

/** What still holds once the days that the message names are over. */
export const LASTING_MESSAGES: Partial<Record<UserStateName, string>> = {
  ORDER_APPROVED: 'Congratulations! Your order is processed.',
  ORDER_REJECTED: 'Sorry, your order is rejected.',
};

export const UNLISTED_EQUITY_USER_STATE: Readonly<Record<UserStateName, TintedBanner>> = {
  NEW: {
    state: 'NEW',
    icon: 'alert-circle',
    backgroundColor: 'rgba(244, 63, 94, 0.1)',
    iconColor: '#E11D48',
    ctaColor: '#E11D48',
    cta1: 'Complete your KYC and get up to ₹200 cashback and 0.25% offer benefit on your 1st transaction.',
    cta2: 'Click here to Complete Now.',
  },
  PENDING: {
    state: 'PENDING',
    icon: 'alert-circle',
    backgroundColor: 'rgba(40, 58, 151, 0.1)',
    iconColor: 'rgba(40, 58, 151, 1)',
    ctaColor: 'rgba(40, 58, 151, 1)',
    cta1: 'Thank you for submitting your KYC. You will receive a confirmation on Email/WhatsApp soon.',
  },
  USER_ONBOARDED: {
    state: 'USER_ONBOARDED',
    icon: 'check-circle',
    backgroundColor: 'rgba(16, 185, 129, 0.10)',
    iconColor: 'rgba(4, 120, 87, 1)',
    ctaColor: 'rgba(4, 120, 87, 1)',
    cta1: 'Thank you for submitting your KYC. Start investing to earn ₹200 cashback and 0.25% offer benefit on your 1st transaction.',
    cta2: 'Click here to Invest Now.',
  },
  DOC_ERROR: {
    state: 'DOC_ERROR',
    icon: 'close-circle',
    backgroundColor: 'rgba(244, 63, 94, 0.20)',
    iconColor: '#E11D48',
    ctaColor: '#E11D48',
    cta1: 'Oops! Your KYC has been rejected, complete your KYC now to earn attractive rewards.',
    cta2: 'Click here to Re-initiate KYC.',
  },
  ORDER_ATTEMPT: {
    state: 'ORDER_ATTEMPT',
    icon: 'close-circle',
    backgroundColor: 'rgba(244, 63, 94, 0.1)',
    iconColor: '#E11D48',
    ctaColor: '#E11D48',
    cta1: 'Sorry, your order is not placed.',
    cta2: 'Click here to place a new order.',
  },
  ORDER_PENDING: {
    state: 'ORDER_PENDING',
    icon: 'check-circle',
    backgroundColor: 'rgba(40, 58, 151, 0.1)',
    iconColor: 'rgba(40, 58, 151, 1)',
    ctaColor: 'rgba(40, 58, 151, 1)',
    cta1: 'Your order is placed successfully. It will be processed subject to the realization of payment.',
    cta2: 'Click here to view details.',
  },
  ORDER_APPROVED: {
    state: 'ORDER_APPROVED',
    icon: 'check-circle',
    backgroundColor: 'rgba(16, 185, 129, 0.10)',
    iconColor: 'rgba(4, 120, 87, 1)',
    ctaColor: 'rgba(4, 120, 87, 1)',
    cta1: 'Congratulations! Your order is processed, and it will reflect in 3 working days.',
    cta2: 'Click here to view details.',
  },
  ORDER_REJECTED: {
    state: 'ORDER_REJECTED',
    icon: 'close-circle',
    backgroundColor: 'rgba(244, 63, 94, 0.1)',
    iconColor: '#E11D48',
    ctaColor: '#E11D48',
    cta1: 'Sorry, your order is rejected. Any amount debited will be refunded within 3-5 working days.',
    cta2: 'Click here to place a new order.',
  },
};
