/*
 * Turns a trade into the text of a tax invoice or sale receipt, stores that text per sandbox under
 * a random id and hands out a URL. A later GET finds the text by its id and renders the PDF at
 * that moment. The text is fixed when the URL is made, so a payout recorded afterwards shows only
 * in an invoice that is asked for again.
 */
import { randomUUID } from 'node:crypto';
import type { PdfText } from '../assetHost/pdf';
import { fail } from '../http';
import type { Person } from '../people';
import { createRouter, type SandboxContext } from '../router';
import { type Sandbox, stateFor } from '../state';
import { urlsOf } from '../urls';
import { GST } from './quote';
import type { Trade } from './trades';

/** Generated invoices by random id. They open outside the app, so they can't require a session. */
const issued = stateFor((_: Sandbox) => new Map<string, PdfText>());

const rupees = (amount: number) =>
  `₹${amount.toLocaleString('en-IN', { minimumFractionDigits: 2 })}`;

function invoiceFor(trade: Trade, { name }: Person): PdfText {
  const { side, orderId, metal, grams, pricePerGram, value, tax, total, paidTo } = trade;
  const date = new Date(trade.at).toLocaleDateString('en-IN', {
    dateStyle: 'long',
    timeZone: 'Asia/Kolkata',
  });
  // A sale of 1 gm at 10,000 has a value of 10,000, tax of 10 and a credit of 9,990. `paidTo` is
  // missing until the payout, and the line then names no account.
  const amounts =
    side === 'BUY'
      ? [
          `Value before tax: ${rupees(value)}`,
          `CGST ${GST[0]}% and SGST ${GST[1]}%: ${rupees(tax)}`,
          `Total paid: ${rupees(total)}`,
        ]
      : [
          `Value: ${rupees(value)}`,
          `Tax deducted at source: ${rupees(tax)}`,
          `Credited${paidTo ? ` to ${paidTo}` : ''}: ${rupees(total)}`,
        ];
  return {
    title: side === 'BUY' ? 'Tax invoice' : 'Sale receipt',
    paragraphs: [
      `Order ${orderId} of ${date}`,
      `Customer: ${name}`,
      `${metal.name}, 999.9 fineness: ${grams} gm at ${rupees(pricePerGram)} per gm`,
      ...amounts,
      ...(side === 'BUY' ? ['Your metal is kept in an insured vault in your name.'] : []),
      'This document was made by a computer and needs no signature.',
    ],
  };
}

export function createInvoiceUrl(context: SandboxContext, trade: Trade, person: Person): string {
  // Each call stores another entry, so earlier URLs for the same trade keep working.
  const id = randomUUID();
  issued(context.get('sandbox')).set(id, invoiceFor(trade, person));
  return urlsOf(context).host('bullion', `v1/bullion/invoices/${id}.pdf`);
}

export const invoices = createRouter().get('/invoices/:file', (context) => {
  // The ids are stored without the extension that `createInvoiceUrl` adds to the path.
  const text = issued(context.get('sandbox')).get(context.req.param('file').replace('.pdf', ''));
  if (!text) return fail(404, 'This invoice is no longer here. Please ask for it again.');
  // Loaded lazily: most app tests never need it.
  const { pdf }: typeof import('../assetHost/pdf') = require('../assetHost/pdf');
  return context.body(pdf(text), 200, { 'content-type': 'application/pdf' });
});
