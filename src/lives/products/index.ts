import type { Product } from '../product';
import { bond } from './bond';
import { debenture } from './debenture';
import { gold } from './gold';
import { goldSale } from './goldSale';
import { share } from './share';

export const PRODUCTS: Record<string, Product> = { bond, debenture, gold, goldSale, share };
