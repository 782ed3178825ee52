import { stateWithPayments } from './stateWithPayments';

const transfer = { paymentType: 'neft', status: 'Order Created' };

test.each([
  ['ORDER_ATTEMPT', [], undefined, 'ORDER_ATTEMPT'],
  ['ORDER_ATTEMPT', [transfer], undefined, 'ORDER_PENDING'],
  ['ORDER_ATTEMPT', [], { receipt: {} }, 'ORDER_PENDING'],
  ['ORDER_ATTEMPT', [], {}, ''], // neither paid nor failed
  ['ORDER_REJECTED', [transfer], undefined, 'ORDER_REJECTED'],
  ['DOC_ERROR', [transfer], undefined, 'DOC_ERROR'],
] as const)('%s with the orders %j and the payment %j is shown as "%s"', (...args) => {
  const [state, orders, payment, shown] = args;
  expect(stateWithPayments(state, orders, payment)).toBe(shown);
});
