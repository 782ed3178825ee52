import type { Product } from '../product';
import { bond } from './bond';
import { debenture } from './debenture';
import { kivo } from './kivo';
import { share } from './share';

export const PRODUCTS: Record<string, Product> = { bond, debenture, kivo, share };
