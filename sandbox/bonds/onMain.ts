import type { IpoBidRequest } from '@/api/NcdIpoService';
import { answer } from '../answers';
import { family, type SandboxContext } from '../family';
import { kycOf } from '../kyc/record';
import { arrivalPage, isPageView } from '../partners/page';
import { currentUser } from '../signIn';
import {
  applicationOf,
  bidRecord,
  placeBids,
  refreshBids,
  whyNoBid,
  whyNoCancelling,
} from './bids';
import { publicIssues } from './catalogue/issues';
import { type BondOrder, orderRecord } from './order';
import { bondOrdersOf } from './orders';
import { bodyOf, found, refuseFor } from './request';

/** The bids of the application that a request names by one of them. */
async function namedBids(context: SandboxContext): Promise<BondOrder[]> {
  const orders = bondOrdersOf(await currentUser(context));
  const { orderId } = await bodyOf<BondOrder>(context);
  return found(applicationOf(orders, orderId), 'bid');
}

/** What the main API answers for bonds: signed documents, and bids for public issues. */
export const bondsOnMain = family()
  // Where people arrive who have signed the document of an order, or have refused to.
  .get('/zefbonds/digio/redirectionUrl/app', async (context) => {
    if (isPageView(context)) return context.html(arrivalPage());
    const { orderId, status, message } = context.req.query();
    const orders = bondOrdersOf(await currentUser(context));
    const order = found(
      orders.find((each) => each.orderId === orderId),
      'order',
    );
    refuseFor(status !== 'success' && (message || 'The document was not signed.'));
    order.signedAt ??= Date.now();
    return answer(context, orderRecord(order));
  })

  .post('/zefbonds/pg/ipo/bid', async (context) => {
    const person = await currentUser(context);
    const { ISIN, series = [], upiId } = await bodyOf<IpoBidRequest>(context);
    const issue = found(
      publicIssues().find((each) => each.ISIN === ISIN),
      'issue',
    );
    const lots = series.map(({ units, ...wanted }) => ({
      units,
      series: found(
        issue.series.find((each) => each.ISIN === wanted.ISIN),
        'series',
      ),
    }));
    const { pan, demat } = kycOf(person).details;
    refuseFor((!pan || !demat) && 'Please enter your PAN and your demat number first.');
    const orders = bondOrdersOf(person);
    refuseFor(whyNoBid({ issue, lots, upiId }, orders));
    const bids = placeBids({ issue, lots, upiId });
    orders.push(...bids);
    return answer(context, [bidRecord(issue, bids)]);
  })

  .post('/zefbonds/pg/ipo/cancelApplication', async (context) => {
    const bids = await namedBids(context);
    refuseFor(whyNoCancelling(bids));
    for (const bid of bids) bid.ended = 'cancelled';
    return answer(context);
  })

  .post('/zefbonds/pg/ipo/status', async (context) => {
    refreshBids(await namedBids(context));
    return answer(context);
  });
