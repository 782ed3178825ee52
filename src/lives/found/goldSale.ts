import type { Found, Step } from '../steps';

const REVIEW: Step[] = [
  { do: 'type', name: 'Amount in rupees', text: '322', wait: 2000 },
  { do: 'press', name: 'Next', wait: 2000 },
  { do: 'press', name: 'Next', wait: 2000 },
];

export const goldSale: Found = {
  'the partner carries out a sale after three minutes, and the app has ended meanwhile': [
    ...REVIEW,
    { do: 'fault', kind: 'slow request', request: 'execution', wait: 175_000 },
    { do: 'press', name: 'Sell Gold', wait: 10_000 },
    { do: 'restart', wait: 1000 },
    { do: 'wait', wait: 200_000 },
  ],
  'the response to a payout is lost, and the second request is refused': [
    ...REVIEW,
    { do: 'fault', kind: 'lost answer', request: 'payout', wait: 30_000 },
    { do: 'press', name: 'Sell Gold', wait: 59_000 },
  ],
  'the user leaves when the result is about to appear, and sells more': [
    ...REVIEW,
    { do: 'press', name: 'Sell Gold', wait: 500 },
    { do: 'leave', wait: 45_000 },
    ...REVIEW,
    { do: 'press', name: 'Sell Gold', wait: 2000 },
  ],
};
