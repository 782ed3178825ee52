import type { Availability } from '@/store/cachedLists';
import type { ShareOrder } from '../transactions/shareOrders';
import { overallView } from './overallView';

const REJECTED: ShareOrder = { status: 'Order Rejected' };
const PROCESSING: ShareOrder = {
  status: 'Payment Received',
  timeline: {
    orderCreated: { status: 'success' },
    paymentReceived: { status: 'success' },
    orderProcessed: { status: 'inProgress' },
  },
};

test.each<[Availability[], number[], ShareOrder[], string, isSlow?: boolean]>([
  [['known', 'known', 'known'], [0, 0, 0], [], 'empty'],
  [['known', 'known', 'known'], [0, 0, 0], [PROCESSING], 'empty'],
  [['known', 'known', 'known'], [0, 0, 0], [PROCESSING, REJECTED], 'products'],
  [['known', 'known', 'known'], [0, 0, 500], [], 'products'],
  [['loading', 'known', 'known'], [0, 0, 0], [], 'loading'],
  [['loading', 'known', 'known'], [0, 0, 0], [], 'products', true],
  [['loading', 'failed', 'known'], [0, 0, 500], [], 'products'],
  [['known', 'failed', 'known'], [0, 0, 0], [], 'products'],
  [['failed', 'failed', 'failed'], [0, 0, 0], [], 'failed'],
])(
  '%j with %j invested and the orders %j shows "%s"',
  (states, amounts, orders, view, isSlow = false) => {
    const [metals, shares, deposits] = states.map((availability, index) => ({
      availability,
      isHeld: amounts[index] !== 0,
    }));
    if (!metals || !shares || !deposits) throw new Error('Three products, please.');
    expect(overallView({ metals, shares, deposits }, orders, isSlow)).toBe(view);
  },
);
