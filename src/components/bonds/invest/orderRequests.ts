import { BondsService } from '@/api/BondsService';
import { errorMessage, isCancelled, isRefusal } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { showToast } from '@/platform/toast';
import type { Order } from './investStep';
import type { Purchase } from './purchase';

// None of these rejects. Each tells the user what there is to tell, and then resolves with nothing.

const FALLBACK = 'Something went wrong';

const orRefusal = { fallback: FALLBACK };

function showFailure(error: unknown): undefined {
  if (!isCancelled(error)) showToast('error', errorMessage(error, FALLBACK));
}

function logUnlessRefused(text: string, error: unknown): undefined {
  if (!isRefusal(error)) logFailure(text, error);
}

export async function getAssetInvestmentAmount({ asset: { product } }: Purchase, units: number) {
  try {
    const request = { headers: productHeader(product), data: { units, product } };
    const { data } = await requireSuccess(BondsService.getInvestmentAmount(request), orRefusal);
    // Without figures the overview would call the asset sold out.
    return data ?? showFailure(undefined);
  } catch (error) {
    logUnlessRefused('POST Get Asset Investment Amount (Error):', error);
    return showFailure(error);
  }
}

export async function createOrder(
  { asset: { product, ISIN = '' }, buyer: { custId, demat, pan } }: Purchase,
  units: number,
): Promise<Order | undefined> {
  try {
    const { data: order } = await requireSuccess(
      BondsService.createOrder({
        headers: productHeader(product),
        data: { units, product, ISIN, custId, demat, pan },
      }),
    );
    return order?.orderId ? { ...order, orderId: order.orderId } : undefined;
  } catch (error) {
    return logUnlessRefused('POST Create Order (Error):', error);
  }
}

export async function generateESignUrl(
  { asset: { product }, buyer: { pan, email } }: Purchase,
  { orderId }: Order,
): Promise<string | undefined> {
  try {
    const { data: link } = await requireSuccess(
      BondsService.getESignUrlForBonds({
        headers: productHeader(product),
        data: { orderId, Platform: 'app', pan, email },
      }),
      orRefusal,
    );
    return link?.eSigningUrl || showFailure(undefined);
  } catch (error) {
    return showFailure(error);
  }
}

/** Hands the signing page's return URL to the server. Resolves with the order if it is signed. */
export async function processDigioCallback(
  { orderId }: Order,
  url: string,
): Promise<Order | undefined> {
  try {
    const { data: signed } = await requireSuccess(BondsService.handleDigioRedirection(url), {
      allowMissingFlag: true,
    });
    return signed?.orderId === orderId ? { ...signed, orderId } : undefined;
  } catch (error) {
    return logUnlessRefused('GET Handle Redirect URL (Error):', error);
  }
}

/** Resolves with true if the order is now to be paid by bank transfer. */
export async function switchToNeft(
  { asset: { product } }: Purchase,
  { orderId }: Order,
  explainsRefusal: boolean,
): Promise<true | undefined> {
  try {
    await requireSuccess(
      BondsService.updatePaymentOrder({
        headers: productHeader(product),
        data: { updatedOrder: { paymentType: 'NEFT' }, orderId },
      }),
      orRefusal,
    );
    return true;
  } catch (error) {
    return showFailure(isRefusal(error) && !explainsRefusal ? undefined : error);
  }
}
