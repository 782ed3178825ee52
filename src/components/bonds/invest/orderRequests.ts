import { BondsService } from '@/api/BondsService';
import { errorMessage, HttpError, isCancelled, isRefusal, isTurnedDown } from '@/http/HttpError';
import { logUnlessRefused } from '@/http/logFailure';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { showToast } from '@/platform/toast';
import { whenFailureReported } from '@/services/payments/takePayment';
import { createInvestorLoader } from '../investor';
import type { HostOrder } from '../orders/bondOrder';
import { bondOrders } from '../orders/bondOrders';
import type { Purchase } from './purchase';

// None of these rejects. What there is to tell of an order is written into its record.

const FALLBACK = 'Something went wrong';
const orRefusal = { fallback: FALLBACK };

/** Shows a failure as a toast, and resolves with nothing after it. */
export async function getAssetInvestmentAmount({ asset: { product } }: Purchase, units: number) {
  try {
    const request = { headers: productHeader(product), data: { units, product } };
    const { data } = await requireSuccess(BondsService.getInvestmentAmount(request), orRefusal);
    // Without figures the overview would call the asset sold out.
    if (!data) throw new HttpError('badResponse', undefined, FALLBACK);
    return data;
  } catch (error) {
    logUnlessRefused('POST Get Asset Investment Amount (Error):', error);
    if (!isCancelled(error)) showToast('error', errorMessage(error, FALLBACK));
    return undefined;
  }
}

async function createOrder(
  { asset: { product, ISIN = '' }, buyer: { custId, demat, pan } }: Purchase,
  units: number,
): Promise<HostOrder> {
  const { data: order } = await requireSuccess(
    BondsService.createOrder({
      headers: productHeader(product),
      data: { units, product, ISIN, custId, demat, pan },
    }),
  );
  if (!order?.orderId) throw new HttpError('badResponse');
  return { ...order, orderId: order.orderId };
}

async function generateESignUrl(
  { asset: { product }, buyer: { pan, email } }: Purchase,
  { orderId }: HostOrder,
): Promise<string> {
  const { data: link } = await requireSuccess(
    BondsService.getESignUrlForBonds({
      headers: productHeader(product),
      data: { orderId, Platform: 'app', pan, email },
    }),
    orRefusal,
  );
  if (!link?.eSigningUrl) throw new HttpError('badResponse', undefined, FALLBACK);
  return link.eSigningUrl;
}

/** Creates the order of a record. Resolves with the link to its agreement if it can be signed now. */
export async function placeOrder(
  id: string,
  purchase: Purchase,
  units: number,
): Promise<string | undefined> {
  let order: HostOrder | undefined;
  try {
    order = await createOrder(purchase, units);
    const created = await bondOrders.receive(id, { type: 'created', order });
    // The user may have begun another meanwhile.
    return created?.stage === 'unsigned' ? await generateESignUrl(purchase, order) : undefined;
  } catch (error) {
    logUnlessRefused('POST Create Order (Error):', error);
    if (isCancelled(error)) return undefined;
    // Without its agreement, an order that exists can't be signed any more.
    const isLost = !order && !isTurnedDown(error);
    await bondOrders.receive(id, { type: 'notCreated', reason: errorMessage(error), isLost });
    return undefined;
  }
}

/** Whether the user's last order of an asset is signed, as far as its host says. */
async function fetchIsSigned(product: string): Promise<boolean> {
  const investor = await createInvestorLoader()(product).catch(() => undefined);
  return investor?.transactionState?.obDocSigned === true;
}

/** Hands the signing page's return URL to the host. */
export async function checkSignature(id: string, returnUrl: string): Promise<void> {
  const record = bondOrders.find(id);
  if (!record) return;
  const { product, order } = record;
  await whenFailureReported(product); // or a late report would end this order, which can then be paid
  try {
    const { data: answer } = await requireSuccess(BondsService.handleDigioRedirection(returnUrl), {
      allowMissingFlag: true,
      fallback: 'Your document was not signed.',
    });
    if (!answer?.orderId || answer.orderId !== order?.orderId) throw new HttpError('badResponse');
    const signed = { ...answer, orderId: answer.orderId };
    await bondOrders.receive(id, { type: 'signatureConfirmed', order: signed });
  } catch (error) {
    logUnlessRefused('GET Handle Redirect URL (Error):', error);
    if (isCancelled(error)) return;
    if (order && isRefusal(error) && (await fetchIsSigned(product))) {
      // The phone has sent the check twice, and the host refuses the second one.
      return void (await bondOrders.receive(id, { type: 'signatureConfirmed', order }));
    }
    await bondOrders.receive(id, {
      type: 'notSigned',
      reason: errorMessage(error),
      isLost: !isRefusal(error),
    });
  }
}

/** Writes down that the user pays by bank transfer, and tells the host. */
export async function switchToTransfer(id: string): Promise<void> {
  if (await bondOrders.choose(id, { type: 'transferChosen' })) await bondOrders.ask(id);
}
