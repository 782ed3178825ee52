import type { Product } from '../product';
import { bond, ordersOf, quirksOf } from './bond';

/** It is bought as a bond is, on a page of its own. */
export const debenture: Product = {
  ...bond,
  page: async ({ openScreen }) => openScreen('MldAssetDetailsScreen', { assetCode: 'mld4' }),
  title: /Balanced MLD Series II.*Principal Repayment/s,
  orders: ordersOf('mld4'),
  quirks: quirksOf('mld4'),
};
