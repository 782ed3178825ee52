import { BondsService } from '@/api/BondsService';
import { errorMessage, HttpError, isCancelled, isRefusal, isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showResultToast, showToast } from '@/platform/toast';
import type { Order } from './investStep';
import { orderAttempts } from './orderAttempts';
import type { Purchase } from './purchase';
import {
  confirmSignedOrder,
  forgetSignedOrder,
  keepPaymentWay,
  type SignedOrder,
} from './signedOrders';

// None of these rejects. Each tells the user what there is to tell, and then resolves with nothing.

const FALLBACK = 'Something went wrong';

const SIGNATURE_UNKNOWN =
  'We could not check your signature. Your order is kept: please try again from its page.';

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

/** A signature and a payment still have to follow, so a second order does no harm. */
const MAY_EXIST =
  'Your order may have been created, but nothing is bought before you sign and pay.';

function showOrderFailure(error: unknown): undefined {
  if (isCancelled(error)) return;
  const message = errorMessage(error);
  showResultToast('error', isTurnedDown(error) ? message : `${message} ${MAY_EXIST}`);
}

async function createOrder(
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
    return order?.orderId ? { ...order, orderId: order.orderId } : showOrderFailure(undefined);
  } catch (error) {
    logUnlessRefused('POST Create Order (Error):', error);
    return showOrderFailure(error);
  }
}

async function generateESignUrl(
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

/** Creates an order, and fetches the link to its agreement. */
export async function placeOrder(
  purchase: Purchase,
  units: number,
): Promise<{ order: Order; url: string } | undefined> {
  const hasSignedOut = watchSignOut();
  const attempt = await orderAttempts.add({ product: purchase.asset.product });
  const order = await createOrder(purchase, units);
  const url = order && (await generateESignUrl(purchase, order));
  if (hasSignedOut()) return undefined; // what has become of the order is unknown
  await orderAttempts.remove(attempt.id);
  return url ? { order, url } : undefined;
}

/** Hands the signing page's return URL to the server. Resolves with the order if it is signed. */
export async function processDigioCallback(signed: SignedOrder): Promise<Order | undefined> {
  const { orderId } = signed.order;
  try {
    const { data: order } = await requireSuccess(
      BondsService.handleDigioRedirection(signed.returnUrl ?? ''),
      { allowMissingFlag: true, fallback: 'Your document was not signed.' },
    );
    if (order?.orderId !== orderId) throw new HttpError('badResponse');
    const confirmed = { ...order, orderId };
    await confirmSignedOrder(signed, confirmed);
    return confirmed;
  } catch (error) {
    logUnlessRefused('GET Handle Redirect URL (Error):', error);
    if (isRefusal(error)) await forgetSignedOrder(orderId);
    if (!isCancelled(error)) {
      showResultToast('error', isRefusal(error) ? error.message : SIGNATURE_UNKNOWN);
    }
    return undefined;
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
    await keepPaymentWay(orderId, 'transfer');
    return true;
  } catch (error) {
    return showFailure(isRefusal(error) && !explainsRefusal ? undefined : error);
  }
}
