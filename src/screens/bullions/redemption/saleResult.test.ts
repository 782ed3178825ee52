import { HttpError, type HttpErrorCode } from '@/http/HttpError';
import { failedResult, soldResult } from './saleResult';

const account = { upi_id: 'meera@ybl', refrence_id: 7, paymentMode: 'upi_ids' };
const SALE = { productName: 'Gold', account };
const error = (code: HttpErrorCode, status?: number) =>
  new HttpError(code, status ? { status, headers: {}, data: undefined } : undefined);

const UNSUCCESSFUL = ['failed', 'Your sell was unsuccessful.'];
const UNKNOWN = ['pending', expect.stringContaining('your gold may have been sold')];
const UNPAID = ['failed', expect.stringContaining('has been sold, but not paid out to meera@ybl')];

test.each([
  [{ success: false, message: 'Closed.' }, false, UNSUCCESSFUL],
  [error('status', 409), false, UNSUCCESSFUL],
  [error('notSent'), false, UNSUCCESSFUL],
  [error('status', 503), false, UNKNOWN],
  [error('network'), false, UNKNOWN],
  [{}, false, UNKNOWN],
  [{ success: false }, true, UNPAID],
  [error('network'), true, UNPAID],
])('%j, sold before: %s', (reason, isSold, expected) => {
  const { status, description } = failedResult(reason, isSold, SALE);
  expect([status, description]).toEqual(expected);
});

test.each([
  ['upi_ids', 'upi id meera@ybl'],
  ['wallets', 'payment id meera@ybl'],
])('a sale paid out to one of the %s names the %s', (paymentMode, text) => {
  const { description } = soldResult({ ...SALE, account: { ...account, paymentMode } });
  expect(description).toContain(`credited to your ${text} within`);
});
