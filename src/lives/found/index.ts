import type { Step } from '../steps';
import { bond } from './bond';
import { gold } from './gold';
import { goldSale } from './goldSale';
import { kivo } from './kivo';
import { share } from './share';
import { usAccount } from './usAccount';

/** Lives that once went wrong, by what happened. */
export type Found = Record<string, Step[]>;

export const FOUND: Record<string, Found> = {
  bond,
  gold,
  goldSale,
  kivo,
  share,
  usAccount,
};
