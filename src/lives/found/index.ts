import type { Found } from '../steps';
import { bond } from './bond';
import { gold } from './gold';
import { goldSale } from './goldSale';
import { kivo } from './kivo';
import { share } from './share';
import { usAccount } from './usAccount';

export const FOUND: Record<string, Found> = {
  bond,
  gold,
  goldSale,
  kivo,
  share,
  usAccount,
};
