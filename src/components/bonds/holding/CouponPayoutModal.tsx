import type { CouponRow } from '@/api/bondRecords';

interface Props {
  mode: 'payout' | 'coupon';
  units: number;
  pastCoupons?: readonly CouponRow[];
  futureCoupons?: readonly CouponRow[];
  showPayoutToolTipModal: boolean;
  setShowPayoutToolTipModal(isShown: boolean): void;
}

export function CouponPayoutModal(_: Props) {
  return null;
}
