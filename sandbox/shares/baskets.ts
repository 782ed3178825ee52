/*
 * Defines the baskets, each a fixed mix of company shares sold as one product. Members refer to
 * the company objects themselves, so a basket needs no copy of their details and stores no price
 * of its own.
 */
import { bhoomera } from './companies/bhoomera';
import type { Company, OrderUnits } from './companies/company';
import { kelvara } from './companies/kelvara';
import { ondira } from './companies/ondira';
import { ruvanta } from './companies/ruvanta';
import { vaidyora } from './companies/vaidyora';

/** Shares of several companies, bought in one order. */
export interface Basket {
  product: string;
  ISIN: string;
  name: string;
  description: string;
  category: Company['category'];
  /**
   * Limits on whole baskets, not on the shares inside them.
   */
  units: OrderUnits;
  /** How many shares of each company one unit holds. */
  members: { company: Company; units: number }[];
  purchases: number;
}

/**
 * One unit holds 5 + 10 + 30 = 45 shares, so the largest order of 50 units covers 2,250. The order
 * of members matters too: the catalogue builds the logo's file name from their initials.
 */
export const growthBasket: Basket = {
  product: 'GROWTHBASKET',
  ISIN: 'BASKETISIN01',
  name: 'Growing India Basket',
  description:
    'Three companies that earn money today and grow with the country: the exchange on which harvests are hedged, the software in small shops, and the flour on the shelf. One order buys all three, so that no single company decides how your investment does.',
  category: 'live',
  units: { min: 1, max: 50, step: 1 },
  members: [
    { company: kelvara, units: 5 },
    { company: ondira, units: 10 },
    { company: bhoomera, units: 30 },
  ],
  purchases: 58,
};

/**
 * Being "upcoming", it is listed in the catalogue with `isProductAvailable` false.
 */
export const healthBasket: Basket = {
  product: 'HEALTHBASKET',
  ISIN: 'BASKETISIN02',
  name: 'Health and Home Basket',
  description: 'Laboratories, cold stores and daily food: what people need in good and bad years.',
  category: 'upcoming',
  units: { min: 1, max: 50, step: 1 },
  members: [
    { company: vaidyora, units: 2 },
    { company: ruvanta, units: 8 },
    { company: bhoomera, units: 20 },
  ],
  purchases: 0,
};
