import { type KivoCallback, parseKivoCallback } from '@/api/kivoCallback';
import { oneAtATime } from '@/http/oneAtATime';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { presses } from '@/platform/lastPress';
import type { RazorpayCheckoutOptions } from '@/platform/sdk/razorpay';
import { KIVO_IMAGES } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { type Infer, record, text, textOrNumber } from '@/utils/schema';
import { askUser, tellUser } from '../askUser';
import { askBeforeAnother, ordersIn } from '../payments/beforeAnother';
import { whenFailureReported } from '../payments/takePayment';
import { startOpening } from '../startOpening';
import {
  AFTER_UNCONFIRMED,
  ALREADY_PAID,
  findOthers,
  findUnconfirmed,
  isOutdatedPress,
  isPaid,
} from './earlierPayment';
import { kivoPayments, overtakeEarlier } from './kivoPayments';
import { KIVO, payOrder, sendReport } from './takePayment';
import { putAside, tellOnPage } from './tellOnPage';

export const kivoOrderSchema = record({
  url: text,
  key: text,
  amount: textOrNumber,
  orderId: text,
  currency: text,
  productName: text,
  name: text,
  email: text,
  phone: text,
});
export type KivoOrder = Infer<typeof kivoOrderSchema>;

const checkoutOptions = (order: KivoOrder): RazorpayCheckoutOptions => ({
  name: 'Kivo',
  description: order.productName ?? 'Kivo',
  theme: { color: legacyColors.secondary },
  image: KIVO_IMAGES.logo,
  key: order.key ?? '',
  amount: order.amount ?? '',
  order_id: order.orderId ?? '',
  currency: order.currency ?? '',
  prefill: { name: order.name ?? '', email: order.email ?? '', contact: order.phone ?? '' },
});

/** For the page to reload. */
const RELOAD_MS = 3000;

const NOT_PAYABLE = 'This order cannot be paid in the app.';

/**
 * Writes down that an order is being paid. Resolves with the id of its payment, or with nothing if it
 * isn't to be paid now.
 */
async function beginPayment(
  { order_id: orderId, description: name }: RazorpayCheckoutOptions,
  callback: KivoCallback,
): Promise<string | undefined> {
  const opening = startOpening('the payment');
  await opening.until(whenFailureReported(KIVO));
  if (!opening.isWanted()) return undefined;
  opening.end();

  const findKnown = () => kivoPayments.list().find((payment) => payment.orderId === orderId);
  const last = findKnown();
  if (last && isPaid(last)) {
    void tellUser(...ALREADY_PAID);
    return undefined;
  }
  if (!(await confirmEarlier(orderId, callback))) return undefined;
  const findOrders = () => ordersIn(findOthers(kivoPayments.list(), orderId, callback.assetCode));
  if (!(await askBeforeAnother(kivoPayments, findOrders))) return undefined;
  const known = findKnown();
  if (known) return known.id;
  const payment = await kivoPayments.begin({
    stage: 'payable',
    name,
    orderId,
    callback,
    facts: [],
  });
  if (payment) await overtakeEarlier(payment);
  return payment?.id;
}

/**
 * Reports the last payment for the same investment again. Resolves with whether nothing stands against the order any
 * more.
 */
async function confirmEarlier(orderId: string, { assetCode }: KivoCallback): Promise<boolean> {
  const find = () => findUnconfirmed(kivoPayments.list(), assetCode);
  const earlier = find();
  if (!earlier) return true;
  const { id } = earlier;
  const isNew = earlier.orderId !== orderId;
  if (isNew) await kivoPayments.receive(id, { type: 'overtake' });
  await tellOnPage(id, async () => {
    await sendReport(id);
    if (!isNew) await kivoPayments.receive(id, { type: 'awaited' });
  });
  // What has been confirmed changes the page. What hasn't must not keep its user from another order.
  return isNew && find()?.id === id && askUser(...AFTER_UNCONFIRMED);
}

const beginnings = oneAtATime<string | undefined>();

export const KivoService = {
  /** Pays an order of the sister platform, then calls `refresh`. */
  async openRazorPay({ order, refresh }: { order: KivoOrder; refresh?(): void }): Promise<void> {
    const callback = parseKivoCallback(order.url ?? '');
    if (!callback) return showAlert('', NOT_PAYABLE);
    const options = checkoutOptions(order);
    if (beginnings.isRunning('') || isOutdatedPress(options.order_id, kivoPayments.list())) return;

    presses.emit(); // the app doesn't hear of those on a web page
    putAside();
    const hasSignedOut = watchSignOut();
    const id = await beginnings.run('', () => beginPayment(options, callback));
    if (id) await tellOnPage(id, () => payOrder(id, options, callback));
    if (!hasSignedOut()) refresh?.();
    if (!id) return;
    await waitSignedIn(RELOAD_MS);
    await kivoPayments.receive(id, { type: 'pageReloaded' });
  },
};
