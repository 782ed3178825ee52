import { BondsService } from '@/api/BondsService';
import { isRefusal } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';

/** Logs the request's failure, and passes it on. */
export function logged<Data>(text: string, request: Promise<Data>): Promise<Data> {
  request.catch((error) => isRefusal(error) || logFailure(text, error));
  return request;
}

/** A link may name any asset: one of another type would be shown with the wrong terms. */
export async function getAssetOfType(product: string, productType: 'mld' | 'ipo') {
  const request = requireSuccess(BondsService.getAsset({ product }));
  const { data } = await logged('GET Asset Details (Error):', request);
  return data?.find((asset) => asset.product === product && asset.productType === productType);
}

export async function getPortfolio(product: string) {
  const request = requireSuccess(BondsService.getPortfolio({ product, params: { product } }));
  return (await logged('GET Asset Portfolio (Error):', request)).data ?? {};
}

export async function getTransactions(
  product: string,
  logText = 'GET Asset Transactions Timeline (Error):',
) {
  return (await logged(logText, requireSuccess(BondsService.getTimeline({ product })))).data ?? [];
}
