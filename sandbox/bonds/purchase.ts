import type { ThirdPartyData } from '@/api/userRecords';
import { isApproved, kycOf } from '../kyc/record';
import { rupees } from '../money';
import type { Person } from '../people';
import { benefitFor } from './benefit';
import type { Offer } from './catalogue/offer';
import type { BondOrder } from './order';
import { bondOrdersOf } from './orders';
import { quote } from './quote';

/** Test hook: an order for exactly this many units is rejected after payment. */
const REJECTED_UNIT_COUNT = 13;
const REVIEW_MS = 5000;

/** The current quote for this user, including any first-investment discount. */
export function quoteFor(person: Person, offer: Offer, units: number) {
  const benefit = benefitFor({
    hasInvested: bondOrdersOf(person).some(({ paidAt, ended }) => paidAt && !ended),
    signedUp: Date.parse(kycOf(person).details.signedUpOn ?? ''),
  });
  return quote(offer, units, benefit);
}

/** Returns the refusal message if this quantity can't be quoted. */
export function validateQuote({ matures, minUnits }: Offer, units: number, left: number) {
  if (!Number.isSafeInteger(units) || units < 0) return 'Please enter a whole number of units.';
  if (matures <= Date.now()) return 'This investment has matured.';
  // A sold-out offer can still be quoted.
  if (left >= minUnits && units > left) return `Only ${left} units are left today.`;
  return undefined;
}

/** Returns the refusal message if this quantity can't be ordered. */
export function validateOrder(offer: Offer, units: number, left: number, amount: number) {
  const { minUnits, maxAmt } = offer;
  if (units < minUnits) return `Please invest in at least ${minUnits} units.`;
  if (amount > maxAmt) return `One order can be for up to ${rupees(maxAmt)}.`;
  return validateQuote(offer, units, left);
}

/** Returns the refusal message if this user can't buy. */
export function validateBuyer(
  person: Person,
  { demat, pan }: Pick<ThirdPartyData, 'demat' | 'pan'>,
): string | undefined {
  if (!isApproved(person)) return 'Please complete your KYC first.';
  const { details } = kycOf(person);
  if (demat !== details.demat) return 'This is not the demat account of your KYC.';
  if (pan !== details.pan) return 'This is not the PAN of your KYC.';
  return undefined;
}

/** Money that comes after an order has failed or was cancelled is sent back. */
export const isClosed = ({ ended }: BondOrder): boolean =>
  ended === 'failed' || ended === 'cancelled';

/** Records a payment. A bank transfer counts as paid as soon as it is chosen. */
export function pay(order: BondOrder, paymentType?: BondOrder['paymentType']): void {
  const isRepeated = order.paidAt !== undefined && order.paymentType === paymentType;
  if (isClosed(order) || isRepeated) return;
  order.paymentType = paymentType;
  order.paidAt = Date.now();
  if (order.units !== REJECTED_UNIT_COUNT) return;
  const reject = () => {
    order.ended = 'rejected';
  };
  setTimeout(reject, REVIEW_MS).unref();
}

/** The host isn't told if the user backs out of a bank transfer, so the checkout may replace one. */
export const isPaidInFull = (order: BondOrder): boolean =>
  order.paidAt !== undefined && order.paymentType !== 'neft';
