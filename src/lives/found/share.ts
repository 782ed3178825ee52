import type { Found, Step } from '../steps';

const SIGN: Step[] = [
  { do: 'press', name: 'Invest now', wait: 1500 },
  { do: 'press', name: 'Proceed to Digio', wait: 2500 },
  { do: 'choose', name: 'Sign', wait: 5000 },
];

export const share: Found = {
  'the user switches from a transfer, pays, and the report is lost': [
    ...SIGN,
    { do: 'press', name: 'NEFT/RTGS', wait: 1500 },
    { do: 'press', name: 'Pay Now', wait: 3000 },
    { do: 'back', wait: 1500 },
    { do: 'press', name: 'UPI', wait: 1500 },
    { do: 'press', name: 'Pay Now', wait: 1500 },
    { do: 'answer', name: 'Pay online', wait: 2000 },
    { do: 'fault', kind: 'lost request', request: 'report', wait: 3000 },
    { do: 'press', name: 'Pay', wait: 6000 },
    { do: 'leave', wait: 2000 },
  ],
  'the response to the choice of a transfer is lost': [
    ...SIGN,
    { do: 'press', name: 'NEFT/RTGS', wait: 1500 },
    { do: 'fault', kind: 'lost answer', request: 'way to pay', wait: 3000 },
    { do: 'press', name: 'Pay Now', wait: 6000 },
    { do: 'answer', name: 'OK', wait: 1500 },
    { do: 'leave', wait: 2000 },
  ],
  'a bank transfer is chosen while the failure of a checkout is still being reported': [
    ...SIGN,
    { do: 'press', name: 'Pay Now', wait: 2500 },
    { do: 'fault', kind: 'slow request', request: 'report', wait: 24_000 },
    { do: 'press', name: 'Close', wait: 15_500 },
    { do: 'press', name: 'NEFT/RTGS', wait: 1500 },
    { do: 'press', name: 'Pay Now', wait: 15_500 },
  ],
  'the user leaves a checkout that was paid, and never says so': [
    ...SIGN,
    { do: 'fault', kind: 'silent checkout', wait: 77_000 },
    { do: 'press', name: 'Pay Now', wait: 2500 },
    { do: 'press', name: 'Pay', wait: 2500 },
    { do: 'leave', wait: 2500 },
  ],
  'an order that was given up reaches the host after the next one': [
    { do: 'fault', kind: 'slow request', request: 'order', wait: 30_000 },
    { do: 'press', name: 'Invest now', wait: 1500 },
    { do: 'press', name: 'Proceed to Digio', wait: 15_500 },
    { do: 'leave', wait: 1500 },
    { do: 'press', name: 'Yes', wait: 1500 },
    { do: 'leave', wait: 2500 },
    ...SIGN,
    { do: 'press', name: 'Pay Now', wait: 2500 },
    { do: 'press', name: 'Pay', wait: 15_500 },
  ],
  'the amount of a transfer arrives before the choice of it is confirmed': [
    ...SIGN,
    { do: 'fault', kind: 'lost answer', request: 'way to pay', wait: 80_000 },
    { do: 'press', name: 'NEFT/RTGS', wait: 1500 },
    { do: 'press', name: 'Pay Now', wait: 15_500 },
    { do: 'leave', wait: 90_000 },
  ],
};
