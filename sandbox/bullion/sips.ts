import { randomUUID } from 'node:crypto';
import type { BullionSubscriptionPlan } from '@/api/bullionRecords';
import { dayOf, debitTimeOn, nextDebit } from './debitDates';
import { METALS, pricesOf } from './metals';
import { quote } from './quote';
import { newTrade, type Trade } from './trades';

export interface Sip {
  id: string;
  plan: BullionSubscriptionPlan;
  amount: number;
  startedAt: number;
  /** The first debit is made at once, the second on the day that the user chose. */
  secondDebitAt: number;
  nextDebitAt: number;
  endedAt?: number;
  /** The user has dismissed the ended SIP. */
  isArchived: boolean;
}

type NewSip = Pick<Sip, 'plan' | 'amount'> &
  Partial<Pick<Sip, 'id' | 'startedAt' | 'secondDebitAt' | 'endedAt'>>;

export function newSip({
  plan,
  amount,
  id = randomUUID(),
  startedAt = Date.now(),
  secondDebitAt = nextDebit(debitTimeOn(dayOf(startedAt)) ?? startedAt, plan.interval_type),
  endedAt,
}: NewSip): Sip {
  const nextDebitAt = startedAt;
  return { id, plan, amount, startedAt, secondDebitAt, nextDebitAt, endedAt, isArchived: false };
}

/** Returns the debits that have fallen due since the last call, and advances `nextDebitAt`. */
export function debitsOf(sip: Sip, now = Date.now()): Trade[] {
  const metal = METALS.find(({ productId }) => productId === sip.plan.product_id);
  const until = sip.endedAt ?? now;
  if (!metal || sip.nextDebitAt > until) return [];

  const price = pricesOf(metal);
  const debits: Trade[] = [];
  while (sip.nextDebitAt <= until) {
    const at = sip.nextDebitAt;
    debits.push({
      ...newTrade(metal, quote('BUY', 'A', sip.amount, price(at)), at),
      plan: sip.plan,
      confirmedAt: at,
      settled: { outcome: 'SUCCESS', at },
    });
    sip.nextDebitAt =
      at === sip.startedAt ? sip.secondDebitAt : nextDebit(at, sip.plan.interval_type);
  }
  return debits;
}
