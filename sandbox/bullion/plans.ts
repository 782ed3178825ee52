/*
 * Builds the list of savings plans by combining each metal with each interval. Ids join the metal
 * code and the plan name, as in XAU-daily, so they are unique across metals.
 */
import type { BullionSubscriptionPlan } from '@/api/bullionRecords';
import { METALS, type Metal } from './metals';

/** The festive plan is inactive. */
const INTERVALS = [
  { plan_name: 'monthly', interval_type: 'month', minimum: 100, display_priority: 3 },
  { plan_name: 'weekly', interval_type: 'week', minimum: 50, display_priority: 2 },
  { plan_name: 'daily', interval_type: 'day', minimum: 10, display_priority: 1 },
  { plan_name: 'festive', interval_type: 'month', minimum: 500, display_priority: 0 },
] as const;

/**
 * `minimum` is taken out of the spread because it is published as `minimum_sip_amounts`, with the
 * same value with or without KYC.
 */
const plansOf = ({ productId, code }: Metal): BullionSubscriptionPlan[] =>
  INTERVALS.map(({ minimum, ...plan }) => ({
    ...plan,
    plan_id: `${code}-${plan.plan_name}`,
    product_id: productId,
    minimum_sip_amounts: { kyced: minimum, non_kyced: minimum },
    maximum_sip_amounts: { kyced: 15_000, non_kyced: 5000 },
    allow_pause_action: false,
    allow_resume_action: false,
    allow_cancel_action: true,
    is_active: plan.plan_name !== 'festive',
  }));

export const PLANS = METALS.flatMap(plansOf);
