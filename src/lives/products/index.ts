import type { Product } from '../product';
import { bid } from './bid';
import { bond } from './bond';
import { debenture } from './debenture';
import { gold } from './gold';
import { goldSale } from './goldSale';
import { kivo } from './kivo';
import { share } from './share';
import { sip } from './sip';
import { usAccount } from './usAccount';

export const PRODUCTS: Record<string, Product> = {
  bid,
  bond,
  debenture,
  gold,
  goldSale,
  kivo,
  share,
  sip,
  usAccount,
};
