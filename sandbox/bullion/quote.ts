import type { TradeSide, UnitType } from '@/api/bullionRecords';
import { roundToPaise } from '../money';
import { toTenthOfMilligram } from './rounding';

/** CGST and SGST on purchases, in percent. */
export const GST = [1.5, 1.5] as const;
const WITH_GST = 1 + (GST[0] + GST[1]) / 100;

/** Tax deducted at source from larger sales; `rate` is in percent. */
const TDS = { above: 5000, rate: 0.1 };

export interface Quote {
  side: TradeSide;
  grams: number;
  pricePerGram: number;
  /** What the metal is worth at this price. */
  value: number;
  /** Added to a purchase, deducted from a sale. */
  tax: number;
  /** The amount paid or credited. */
  total: number;
}

/** A purchase for an amount costs exactly that, tax included. */
function purchase(unit: UnitType, quantity: number, pricePerGram: number): Quote {
  const isAmount = unit === 'A';
  const value = isAmount
    ? roundToPaise(quantity / WITH_GST)
    : roundToPaise(toTenthOfMilligram(quantity) * pricePerGram);
  const total = roundToPaise(isAmount ? quantity : value * WITH_GST);
  const grams = toTenthOfMilligram(isAmount ? value / pricePerGram : quantity);
  return { side: 'BUY', grams, pricePerGram, value, tax: roundToPaise(total - value), total };
}

/** In a sale by amount, the amount is the value before TDS. */
function sale(unit: UnitType, quantity: number, pricePerGram: number): Quote {
  const grams = toTenthOfMilligram(unit === 'A' ? quantity / pricePerGram : quantity);
  const value = roundToPaise(unit === 'A' ? quantity : grams * pricePerGram);
  const tax = value > TDS.above ? roundToPaise((value * TDS.rate) / 100) : 0;
  return { side: 'SELL', grams, pricePerGram, value, tax, total: roundToPaise(value - tax) };
}

export const quote = (side: TradeSide, ...args: Parameters<typeof purchase>): Quote =>
  side === 'BUY' ? purchase(...args) : sale(...args);

/** The amount as the user enters it: including tax for a purchase, before tax for a sale. */
export const amountOf = ({ side, total, value }: Quote): number => (side === 'BUY' ? total : value);
