/*
 * Follows signed orders of two assets under a fake clock, to see which one can still be paid.
 */
import {
  confirmSignedOrder,
  findPayableOrder,
  keepPaymentWay,
  keepSignedOrder,
} from './signedOrders';

/**
 * Built in local time; 12 hours later is midnight, the start of the next day.
 */
const NOON = new Date(2026, 5, 20, 12).getTime();
const HOUR_MS = 60 * 60 * 1000;

const payableId = () => findPayableOrder('a')?.order.orderId;

async function sign(orderId: string, product = 'a') {
  // Gives each order a later start, which decides what a confirmation replaces.
  jest.advanceTimersByTime(1000);
  const order = { orderId };
  const signed = await keepSignedOrder({ product, order, returnUrl: 'https://host.example' });
  return { confirm: () => confirmSignedOrder(signed, order) };
}

test("an asset's last signed order can be paid until the day ends or a transfer is chosen", async () => {
  jest.useFakeTimers({ now: NOON });
  const first = await sign('first');
  const second = await sign('second');
  await sign('other', 'b');
  await second.confirm();
  await first.confirm(); // its check took longer
  expect(payableId()).toBe('second');

  jest.setSystemTime(NOON + 12 * HOUR_MS);
  expect(payableId()).toBeUndefined();

  // Back on the same day, so only the chosen transfer can rule the order out.
  jest.setSystemTime(NOON + HOUR_MS);
  await keepPaymentWay('second', 'transfer');
  expect(payableId()).toBeUndefined();
});
