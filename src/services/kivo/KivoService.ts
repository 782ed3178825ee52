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
import { confirmNotApproved } from '../payments/lastPayment';
import { standingOf } from '../payments/payment';
import { whenFailureReported } from '../payments/takePayment';
import { startOpening } from '../startOpening';
import {
  ALREADY_PAID,
  findEarlierPayment,
  isOutdatedPress,
  isPaid,
  LAST_APPROVED,
  questionBefore,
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
  if (!(await clearUpEarlier(orderId, callback))) return undefined;
  const hasSignedOut = watchSignOut();
  if (!(await confirmNotApproved(kivoPayments, othersThan(orderId, callback)))) {
    if (!hasSignedOut()) void tellUser(...LAST_APPROVED);
    return undefined;
  }
  const known = findKnown();
  if (known) return known.id;
  const payment = await kivoPayments.begin({
    ...{ stage: 'payable', name, orderId, callback, facts: [] },
  });
  if (payment) await overtakeEarlier(payment);
  return payment?.id;
}

const othersThan = (orderId: string, { assetCode }: KivoCallback) =>
  kivoPayments
    .list()
    .filter((other) => other.callback.assetCode === assetCode && other.orderId !== orderId);

/** Resolves with whether nothing stands against paying the order any more. */
async function clearUpEarlier(orderId: string, { assetCode }: KivoCallback): Promise<boolean> {
  const find = () => findEarlierPayment(kivoPayments.list(), assetCode);
  const earlier = find();
  if (!earlier) return true;
  const { id } = earlier;
  if (standingOf(earlier, Date.now()) === 'unconfirmed') {
    const isNew = earlier.orderId !== orderId;
    if (isNew) await kivoPayments.receive(id, { type: 'overtake' });
    await tellOnPage(id, async () => {
      await sendReport(id);
      if (!isNew) await kivoPayments.receive(id, { type: 'awaited' });
    });
    // What has been confirmed changes the page. What hasn't must not keep its user from another order.
    if (find()?.id !== id || !isNew) return false;
  }
  const question = questionBefore(orderId, earlier);
  if (question && !(await askUser(...question))) return false;
  await kivoPayments.receive(id, { type: 'deny' });
  return true;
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
