import type { Product } from '../product';
import { bond } from './bond';

export const PRODUCTS: Record<string, Product> = { bond };
