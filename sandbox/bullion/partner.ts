/*
 * Joins the bullion routers into one partner service, with the customer routes at `/v1` and
 * trading under `/partners`.
 */
import { holdingPage } from '../partners/page';
import { createRouter } from '../router';
import { customers } from './customers';
import { invoices } from './invoices';
import { market } from './market';
import { orders } from './orders';
import { payments } from './payments';
import { quotes } from './quotes';
import { subscriptions } from './subscriptions';

const trading = createRouter();
for (const router of [market, quotes, orders, payments, subscriptions]) trading.route('/', router);

/**
 * The invoice path must match the one that `createInvoiceUrl` builds, and invoices and the
 * callback stay outside `/partners`.
 */
export const bullionPartner = createRouter()
  .route('/v1', customers)
  .route('/v1/bullion', invoices)
  .get('/v1/bullion/subscriptions/:id/payment-callback', (context) => context.html(holdingPage()))
  .route('/v1/bullion/partners', trading);
