import { HttpError } from '@/http/HttpError';
import { bidRequest, readBidError, readBidResponse } from './placeBid';

const NOT_PLACED = 'Something went wrong, unable to place a bid';
const failed = (reason: string) => ({ kind: 'failed', reason });
const bid = (...series: object[]) => ({ success: true, data: [{ series }] });

test.each([
  [1000, { upiId: 'meera@ybl' }],
  [1001, {}],
])('a bid for %d units carries %p, and no series without units', (unit, upi) => {
  const series = [{ ISIN: 'A', unit: 0 }, { ISIN: 'B', unit, faceValue: 1000 }, { ISIN: 'C' }];
  expect(bidRequest('ISSUE', series, 'meera@ybl')).toStrictEqual({
    ISIN: 'ISSUE',
    series: [{ ISIN: 'B', units: unit }],
    ...upi,
  });
});

test.each([
  [bid({ status: 'pending' }, { status: 'pending' }), { kind: 'placed', refusal: undefined }],
  [
    bid({ status: 'failed', bidStatus: { message: 'Sold out' } }, { status: 'pending' }),
    { kind: 'placed', refusal: '1 of 2 series not placed: sold out' },
  ],
  [bid({ status: 'FAILED' }), failed(NOT_PLACED.toLowerCase())],
  [{ success: true }, { kind: 'placed' }],
  [bid({ status: 'rejected', bidStatus: { message: 'No such UPI ID' } }), failed('no such upi id')],
  [bid({ status: 'failed' }), failed(NOT_PLACED.toLowerCase())],
  [bid({ status: 'cancelled', bidStatus: { message: '' } }), failed(NOT_PLACED.toLowerCase())],
  [{ success: false, message: 'Issue Closed' }, failed('Issue Closed')],
  [{ success: false }, failed(NOT_PLACED)],
  [{ message: 'Issue Closed' }, failed('Issue Closed')],
  [{}, undefined],
])('the response %j is %j', (body, outcome) => {
  const result = readBidResponse(body);
  if (outcome) expect(result).toMatchObject(outcome);
  else expect(result).toBeUndefined();
});

const response = (status: number) => ({ status, headers: {}, data: { message: 'Not now' } });

test.each([
  ['a refusal', new HttpError('status', response(400)), failed('Not now')],
  ['an unsent request', new HttpError('notSent'), { kind: 'failed' }],
  ['a server error', new HttpError('status', response(500)), undefined],
  ['a lost connection', new HttpError('network'), undefined],
  ['an unreadable body', new HttpError('badResponse', response(200)), undefined],
])('after %s, it is known or not whether the bid failed', (_, error, outcome) => {
  const result = readBidError(error);
  if (outcome) expect(result).toMatchObject(outcome);
  else expect(result).toBeUndefined();
});
