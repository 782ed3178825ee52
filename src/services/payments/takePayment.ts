import { oneAtATime } from '@/http/oneAtATime';
import { watchSignOut } from '@/http/signOutWatch';
import type { RazorpayCheckoutOptions, RazorpayFailure } from '@/platform/sdk/razorpay';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
import { type CheckoutResult, endingOf, failureText, runCheckout } from '../checkout';
import type { PaymentEvent } from './nextPayment';
import { hasFact, mayHaveBeenPaid, type Payment } from './payment';
import { onReport } from './question';
import type { ReportResult } from './reportResult';

/** The records of a product's orders. */
interface Payments {
  find(id: string): Payment | undefined;
  choose(id: string, event: PaymentEvent): Promise<boolean>;
  receive(id: string, event: PaymentEvent): Promise<unknown>;
}

interface Checkout {
  /** What is bought. One thing at a time is told and paid about it. */
  asset: string;
  options: RazorpayCheckoutOptions;
  onOpen?(): void;
  /** The checkout is taking long, or has closed without telling us. */
  onSlow?(): void;
  /** Hears of the first report of a payment, and of the one that settles it. */
  onReport(result: ReportResult, receipt: object): void;
  onFailure(failure: RazorpayFailure): void;
  /** Tells the host of a checkout without a payment. It ends the order, or lets it be paid again. */
  reportFailure(failure: RazorpayFailure): Promise<unknown>;
  /** False while the host would take that for news of another order. */
  canReportFailure?(): boolean;
}

const failureReports = oneAtATime<unknown>();

/**
 * Resolves when an asset's host knows of the checkout that has failed: told later, it could end the
 * payment that follows. Takes 15 seconds at most.
 */
export const whenFailureReported = async (asset: string): Promise<void> => {
  if (failureReports.isRunning(asset)) await failureReports.run(asset, async () => {});
};

/** A failure would end the order at its host, which must not happen while money may be on its way. */
const mayHaveMoved = (payment: Payment): boolean =>
  hasFact(payment, 'transferAwaited', 'paid', 'received') || mayHaveBeenPaid(payment);

/**
 * Takes the payment of an order at the gateway's checkout. What becomes of it is written into its record.
 * Resolves when the checkout has closed, and its failure has been reported: with nothing if it didn't open.
 * Never rejects.
 */
export async function takePayment(
  payments: Payments,
  id: string,
  { asset, options, ...checkout }: Checkout,
): Promise<CheckoutResult | undefined> {
  const hasSignedOut = watchSignOut();
  await whenFailureReported(asset);
  const amount = Number(options.amount) / 100 || undefined;
  if (!(await payments.choose(id, { type: 'opened', amount }))) return undefined;
  checkout.onOpen?.();
  const closing = runCheckout(options);
  if (await takesTooLong(closing)) {
    await payments.receive(id, { type: 'slow' });
    checkout.onSlow?.();
  }
  const result = await closing;
  if (result.status === 'paid') {
    const { response } = result;
    if (!hasSignedOut()) onReport(id, (report) => checkout.onReport(report, response));
    await payments.receive(id, { type: 'checkoutClosed', result });
    return result;
  }

  const { failure } = result;
  const payment = payments.find(id);
  const isReported =
    payment !== undefined &&
    endingOf(failure) !== 'unclear' &&
    !mayHaveMoved(payment) &&
    checkout.canReportFailure?.() !== false;
  await payments.receive(id, { type: 'checkoutClosed', result, isReported });
  if (hasSignedOut()) return result;
  logError('RazorPay Payment (error):', failureText(failure) ?? endingOf(failure));
  checkout.onFailure(failure);
  // No money has moved, so the user needn't hear if this fails.
  const report = async () => takesTooLong(checkout.reportFailure(failure).catch(() => {}));
  if (isReported) await failureReports.run(asset, report);
  return result;
}
