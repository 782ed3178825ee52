import type { UnlistedEquityAsset, UnlistedHolding, UnlistedNewsItem } from '@/api/unlistedRecords';
import { byOrder } from '@/store/cachedLists';
import { formatRupees } from '@/utils/money';

export const isListed = ({ product }: UnlistedHolding): boolean =>
  product?.shareState?.toLowerCase() === 'listed';

/** Per unit. Undefined if the amount is missing or there are no units. */
export const averagePrice = ({ amountInvested, price }: UnlistedHolding): number | undefined =>
  amountInvested !== undefined && price?.units ? amountInvested / price.units : undefined;

/** "-₹1,234.5": the sign stands before the currency. */
export const formatValue = (amount = 0): string => formatRupees(amount).replace('₹-', '-₹');

/** "+₹1,234.5" or "-₹1,234.5". */
export function formatReturn(amount?: number): string {
  const text = formatValue(amount);
  return text.startsWith('-') ? text : `+${text}`;
}

/** Takes the category and the news from the listing, which is newer than the portfolio. */
export function withListing(
  holdings: readonly UnlistedHolding[],
  listing: readonly UnlistedEquityAsset[],
): UnlistedHolding[] {
  const assets = new Map(listing.map((asset) => [asset.ISIN, asset]));
  return holdings.map((holding) => {
    const { product } = holding;
    const asset = product?.ISIN ? assets.get(product.ISIN) : undefined;
    if (!asset) return holding;
    return { ...holding, product: { ...product, category: asset.category, blogs: asset.blogs } };
  });
}

/** The first news item that is meant for holders. */
export const newsForHolders = (blogs: UnlistedEquityAsset['blogs']): UnlistedNewsItem | undefined =>
  byOrder(blogs?.data ?? []).find(({ showOnPf }) => showOnPf);
