import type { ThirdPartyData } from '@/api/userRecords';
import { isApproved, kycOf } from '../kyc/record';
import { rupees } from '../money';
import type { Person } from '../people';
import { benefitFor } from './benefit';
import type { Offer } from './catalogue/offer';
import type { BondOrder } from './order';
import { bondOrdersOf } from './orders';
import { quote } from './quote';

/** An order for so many units is turned down after its payment. */
const UNLUCKY_UNITS = 13;

/** What units of an asset cost this person now. */
export function quoteFor(person: Person, offer: Offer, units: number) {
  const benefit = benefitFor({
    hasInvested: bondOrdersOf(person).some(({ paidAt, ended }) => paidAt && !ended),
    signedUp: Date.parse(kycOf(person).details.signedUpOn ?? ''),
  });
  return quote(offer, units, benefit);
}

/** Why nobody can be told a price for so many units. */
export function whyNoPrice({ matures, minUnits }: Offer, units: number, left: number) {
  if (!Number.isSafeInteger(units) || units < 0) return 'Please enter a whole number of units.';
  if (matures <= Date.now()) return 'This investment has matured.';
  // What is sold out still has a price.
  if (left >= minUnits && units > left) return `Only ${left} units are left today.`;
  return undefined;
}

/** Why so many units can't be ordered. */
export function whyNoOrder(offer: Offer, units: number, left: number, amount: number) {
  const { minUnits, maxAmt } = offer;
  if (units < minUnits) return `Please invest in at least ${minUnits} units.`;
  if (amount > maxAmt) return `One order can be for up to ${rupees(maxAmt)}.`;
  return whyNoPrice(offer, units, left);
}

/** Why this person can't buy. */
export function whyNoBuyer(
  person: Person,
  { demat, pan }: Pick<ThirdPartyData, 'demat' | 'pan'>,
): string | undefined {
  if (!isApproved(person)) return 'Please complete your KYC first.';
  const { details } = kycOf(person);
  if (demat !== details.demat) return 'This is not the demat account of your KYC.';
  if (pan !== details.pan) return 'This is not the PAN of your KYC.';
  return undefined;
}

/** Takes in a payment. A bank transfer is on its way only, and trusted to arrive. */
export function pay(order: BondOrder, paymentType?: BondOrder['paymentType']): void {
  order.paymentType = paymentType;
  order.paidAt = Date.now();
  if (order.units === UNLUCKY_UNITS) order.ended = 'rejected';
}
