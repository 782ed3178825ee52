import { BondsService } from '@/api/BondsService';
import { requireSuccess } from '@/http/requireSuccess';

/** A link may name any asset: one of another type would be shown with the wrong terms. */
export const getAssetOfType = async (product: string, productType: 'mld' | 'ipo') =>
  (await requireSuccess(BondsService.getAsset({ product }))).data?.find(
    (asset) => asset.product === product && asset.productType === productType,
  );

export const getPortfolio = async (product: string) =>
  (await requireSuccess(BondsService.getPortfolio({ product, params: { product } }))).data ?? {};

export const getTransactions = async (product: string) =>
  (await requireSuccess(BondsService.getTimeline({ product }))).data ?? [];
