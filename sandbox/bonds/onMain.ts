/*
 * Handles the return from signing an order and the bids for public issues. A bid request is
 * matched to an issue and its active series, checked, and then stored as one order per series in
 * the user's list. Status and cancellation requests name a single order but act on the whole
 * application it belongs to.
 */
import type { IpoBidRequest } from '@/api/NcdIpoService';
import { orRefuse, readBody, refuseIf, respond } from '../http';
import { kycOf } from '../kyc/record';
import { holdingPage, isPageView } from '../partners/page';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import {
  applicationOf,
  bidRecord,
  placeBids,
  refreshBids,
  validateBid,
  validateCancellation,
} from './bids';
import { publicIssues } from './catalogue/issues';
import { type BondOrder, orderRecord } from './order';
import { bondOrdersOf } from './orders';

/** The bids of the application that the request's `orderId` belongs to. */
async function requestedBids(context: SandboxContext): Promise<BondOrder[]> {
  const orders = bondOrdersOf(await currentUser(context));
  const { orderId } = await readBody<BondOrder>(context);
  return orRefuse(applicationOf(orders, orderId), 'bid');
}

/** Bond routes on the main API: the e-sign callback and public issue bids. */
export const bondsOnMain = createRouter()
  // E-sign callback, reached after the user signs or declines the order document.
  .get('/zefbonds/digio/redirectionUrl/app', async (context) => {
    // Answered first, so a mere page view neither needs an order nor marks one as signed.
    if (isPageView(context)) return context.html(holdingPage());
    const { orderId, status, message } = context.req.query();
    const orders = bondOrdersOf(await currentUser(context));
    const order = orRefuse(
      orders.find((candidate) => candidate.orderId === orderId),
      'order',
    );
    // Any status but "success" is refused, with the message from the callback if there is one.
    refuseIf(status !== 'success' && (message || 'The document was not signed.'));
    // Keeps the time of the first signature when the callback arrives again.
    order.signedAt ??= Date.now();
    return respond(context, orderRecord(order));
  })

  .post('/zefbonds/pg/ipo/bid', async (context) => {
    const person = await currentUser(context);
    const { ISIN, series = [], upiId } = await readBody<IpoBidRequest>(context);
    const issue = orRefuse(
      publicIssues().find((candidate) => candidate.ISIN === ISIN),
      'issue',
    );
    // Withdrawn series, or series of another issue, refuse the whole request before anything is
    // stored.
    const lots = series.map(({ units, ...lot }) => ({
      units,
      series: orRefuse(
        issue.series.find((candidate) => candidate.isActive && candidate.ISIN === lot.ISIN),
        'series',
      ),
    }));
    const { pan, demat } = kycOf(person).details;
    refuseIf((!pan || !demat) && 'Please enter your PAN and your demat number first.');
    const orders = bondOrdersOf(person);
    // Gets the existing orders as well and must run before placeBids, so that a refused
    // application leaves no bids behind.
    refuseIf(validateBid({ issue, lots, upiId }, orders));
    const bids = placeBids({ issue, lots, upiId });
    orders.push(...bids);
    return respond(context, [bidRecord(issue, bids)]);
  })

  .post('/zefbonds/pg/ipo/cancelApplication', async (context) => {
    const bids = await requestedBids(context);
    refuseIf(validateCancellation(bids));
    // Ends all bids of the application, not just the one named. The check above covers them
    // together, so either all are cancelled or none.
    for (const bid of bids) bid.ended = 'cancelled';
    return respond(context);
  })

  .post('/zefbonds/pg/ipo/status', async (context) => {
    refreshBids(await requestedBids(context));
    return respond(context);
  });
