import type { CouponRow } from '@/api/bondRecords';

export interface ScheduleSource {
  /** "payout" is for a holding, "coupon" for units that the user is about to buy. */
  mode: 'payout' | 'coupon';
  /** Needed only in "coupon" mode with `pastCoupons`. */
  units?: number;
  /** With it, even empty, the schedule has a status column and totals what was received. */
  pastCoupons?: readonly CouponRow[];
  futureCoupons?: readonly CouponRow[];
}

export interface Payment {
  /** "MM/DD/YYYY" */
  date?: string;
  status?: 'Confirmed' | 'Upcoming';
  principal?: number;
  coupon?: number;
}

interface Schedule {
  payments: Payment[];
  totalLabel: string;
  total: number;
}

export const totalOf = (rows: readonly CouponRow[], field: 'CouponPerMonth' | 'justCoupon') =>
  rows.reduce((sum, row) => sum + (row[field] ?? 0), 0);

export function paymentSchedule({
  mode,
  units = 1,
  pastCoupons,
  futureCoupons = [],
}: ScheduleSource): Schedule {
  function upcomingPrincipal({ principalPerMonth, principalPayoutAmount }: CouponRow) {
    if (mode === 'payout') return principalPerMonth;
    return principalPayoutAmount && principalPayoutAmount * (pastCoupons ? units : 1);
  }

  if (!pastCoupons) {
    return {
      payments: futureCoupons.map((row) => ({
        date: row['Payment Dates'],
        principal: upcomingPrincipal(row),
        coupon: row.justCoupon,
      })),
      totalLabel: 'Total Coupon Payout',
      total: totalOf(futureCoupons, 'justCoupon'),
    };
  }

  const payment = (row: CouponRow, status: Payment['status'], principal?: number): Payment => ({
    date: row['Payment Dates'],
    status,
    principal,
    coupon: row.justCouponPerMonth,
  });
  return {
    payments: [
      ...pastCoupons.map((row) => payment(row, 'Confirmed', row.principalPerMonth)),
      ...futureCoupons.map((row) => payment(row, 'Upcoming', upcomingPrincipal(row))),
    ],
    totalLabel: 'Total Confirmed Payouts',
    total: totalOf(pastCoupons, 'CouponPerMonth'),
  };
}
