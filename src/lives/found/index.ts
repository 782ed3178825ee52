import type { Step } from '../steps';
import { bond } from './bond';
import { debenture } from './debenture';
import { gold } from './gold';
import { goldSale } from './goldSale';
import { kivo } from './kivo';
import { share } from './share';
import { usAccount } from './usAccount';

/** Lives that once went wrong, by what happened. */
export interface Found {
  lives: Record<string, Step[]>;
  /** Those that still go wrong. No test lives them. */
  pending?: Record<string, Step[]>;
}

export const FOUND: Record<string, Found> = {
  bond,
  debenture,
  gold,
  goldSale,
  kivo,
  share,
  usAccount,
};
