import type { Found, Step } from '../steps';

const ORDER: Step[] = [
  { do: 'press', name: 'Invest Now', wait: 1500 },
  { do: 'press', name: 'Invest', wait: 1500 },
  { do: 'press', name: 'Confirm', wait: 2000 },
];
const SIGN: Step[] = [...ORDER, { do: 'choose', name: 'Sign', wait: 5500 }];
const CHECK_OUT: Step[] = [...SIGN, { do: 'press', name: 'Pay', wait: 2000 }];
const CHOOSE_TRANSFER: Step[] = [...SIGN, { do: 'press', name: 'NEFT/RTGS', wait: 1500 }];
const SWITCH_TO_CHECKOUT: Step[] = [
  ...CHOOSE_TRANSFER,
  { do: 'press', name: 'Pay', wait: 1500 },
  { do: 'press', name: 'Close', wait: 1500 },
  { do: 'press', name: 'UPI', wait: 1500 },
  { do: 'press', name: 'Pay', wait: 1500 },
];

export const bond: Found = {
  'a closed checkout spares the order whose transfer is awaited': [
    ...SWITCH_TO_CHECKOUT,
    { do: 'answer', name: 'Pay online', wait: 2500 },
    { do: 'press', name: 'Close', wait: 3000 },
  ],
  'after a restart, the order without a response is known': [
    { do: 'fault', kind: 'slow answer', request: 'order', wait: 20_000 },
    ...ORDER,
    { do: 'restart', wait: 1000 },
    { do: 'press', name: 'Invest Now', wait: 1500 },
    { do: 'answer', name: 'Order again', wait: 1500 },
    { do: 'press', name: 'Invest', wait: 1500 },
    { do: 'press', name: 'Confirm', wait: 2000 },
  ],
  'the session ends during a checkout that is then paid': [
    ...CHECK_OUT,
    { do: 'end session', wait: 2000 },
    { do: 'press', name: 'Pay', wait: 3000 },
    { do: 'wait', wait: 20_000 },
  ],
  'the response to the choice of a transfer is lost': [
    ...CHOOSE_TRANSFER,
    { do: 'fault', kind: 'lost answer', request: 'way to pay', wait: 25_000 },
    { do: 'press', name: 'Pay', wait: 27_000 },
  ],
  'the app ends before the response to the choice of a transfer': [
    ...CHOOSE_TRANSFER,
    { do: 'fault', kind: 'slow answer', request: 'way to pay', wait: 25_000 },
    { do: 'press', name: 'Pay', wait: 1500 },
    { do: 'restart', wait: 1000 },
    { do: 'wait', wait: 1000 },
  ],
  'an order is cancelled while its transfer is awaited': [
    ...CHOOSE_TRANSFER,
    { do: 'press', name: 'Pay', wait: 2500 },
    { do: 'press', name: 'Pay ₹', wait: 2500 },
    { do: 'answer', name: 'OK', wait: 2500 },
    { do: 'other phone', name: 'cancels', wait: 25_000 },
  ],
  'the response to an order comes after the next one is paid': [
    { do: 'fault', kind: 'slow answer', request: 'order', wait: 60_000 },
    { do: 'press', name: 'Invest Now', wait: 1500 },
    { do: 'press', name: 'Invest', wait: 1500 },
    { do: 'press', name: 'Confirm', wait: 15_500 },
    { do: 'press', name: 'Invest Now', wait: 1500 },
    { do: 'answer', name: 'Order again', wait: 1500 },
    { do: 'press', name: 'Invest', wait: 1500 },
    { do: 'press', name: 'Confirm', wait: 2000 },
    { do: 'choose', name: 'Sign', wait: 5500 },
    { do: 'press', name: 'Pay', wait: 2000 },
    { do: 'press', name: 'Pay', wait: 3000 },
    { do: 'answer', name: 'OK', wait: 40_000 },
  ],
  'the session ends while the switch from a transfer is asked about': [
    ...SWITCH_TO_CHECKOUT,
    { do: 'end session', wait: 2000 },
    { do: 'answer', name: 'OK', wait: 1000 },
    { do: 'answer', name: 'Pay online', wait: 3000 },
  ],
  'a checkout is paid, and never answers': [
    ...CHECK_OUT,
    { do: 'fault', kind: 'silent checkout', wait: 60_000 },
    { do: 'press', name: 'Pay', wait: 15_500 },
  ],
  'the orders fail to load after the payment of the second one': [
    ...SIGN,
    { do: 'press', name: 'Close', wait: 3000 },
    ...CHECK_OUT,
    { do: 'fault', kind: '500', request: 'orders', wait: 1000 },
    { do: 'press', name: 'Pay', wait: 3000 },
    { do: 'answer', name: 'OK', wait: 4000 },
  ],
  'an order that was signed while the clock was ahead is left for another': [
    { do: 'fault', kind: 'clock a day ahead', wait: 115000 },
    { do: 'press', name: 'Invest Now', wait: 35000 },
    { do: 'press', name: 'Invest Now', wait: 2800 },
    { do: 'press', name: 'Invest', wait: 1000 },
    { do: 'press', name: 'Confirm', wait: 2500 },
    { do: 'choose', name: 'Sign', wait: 5000 },
    { do: 'wait', wait: 15500 },
    { do: 'end session', wait: 1000 },
    { do: 'choose', name: 'Sign later', wait: 15500 },
    { do: 'press', name: 'Invest Now', wait: 15500 },
    { do: 'press', name: 'Invest', wait: 15500 },
    { do: 'press', name: 'Confirm', wait: 15500 },
    { do: 'choose', name: 'Sign', wait: 5000 },
    { do: 'press', name: 'NEFT/RTGS', wait: 15500 },
    { do: 'press', name: 'Pay', wait: 1000 },
    { do: 'press', name: 'Pay ₹', wait: 15500 },
  ],
  'the report of a closed checkout arrives while the next order is paid': [
    ...CHECK_OUT,
    { do: 'fault', kind: 'slow request', request: 'report', wait: 33_000 },
    { do: 'press', name: 'Close', wait: 16_000 },
    ...CHECK_OUT,
    { do: 'wait', wait: 6000 },
    { do: 'press', name: 'Pay', wait: 3000 },
  ],
  'the account for a transfer is still open after its order was cancelled on another phone': [
    ...CHOOSE_TRANSFER,
    { do: 'press', name: 'Pay', wait: 1500 },
    { do: 'other phone', name: 'cancels', wait: 17_000 },
    { do: 'answer', name: 'OK', wait: 2000 },
    { do: 'press', name: 'Pay ₹', wait: 2000 },
  ],
};
