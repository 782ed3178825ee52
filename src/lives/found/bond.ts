import type { Step } from '../steps';
import type { Found } from '.';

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
  'the check of a signature fails after its order is paid': [
    ...ORDER,
    { do: 'fault', kind: 'lost answer', request: 'signature', wait: 40_000 },
    { do: 'choose', name: 'Sign', wait: 17_000 },
    { do: 'press', name: 'Continue to payment', wait: 6000 },
    { do: 'press', name: 'Pay', wait: 2000 },
    { do: 'press', name: 'Pay', wait: 3000 },
    { do: 'answer', name: 'OK', wait: 20_000 },
  ],
  'the news of an unsigned order comes while another is being paid': [
    { do: 'press', name: 'Invest Now', wait: 2700 },
    { do: 'press', name: 'Invest', wait: 45000 },
    { do: 'press', name: 'Confirm', wait: 600 },
    { do: 'choose', name: 'Sign', wait: 1100 },
    { do: 'wait', wait: 15500 },
    { do: 'press', name: 'Close', wait: 1500 },
    { do: 'press', name: 'Invest Now', wait: 1700 },
    { do: 'press', name: 'Invest', wait: 400 },
    { do: 'fault', kind: 'slow request', request: 'signing link', wait: 25000 },
    { do: 'press', name: 'Confirm', wait: 2800 },
    { do: 'end session', wait: 2500 },
    { do: 'press', name: 'Continue to payment', wait: 700 },
    { do: 'press', name: 'Pay', wait: 56000 },
    { do: 'press', name: 'Pay', wait: 1600 },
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
};
