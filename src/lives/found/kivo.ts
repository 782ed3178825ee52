import type { Found } from '../steps';

export const kivo: Found = {
  'a payment of which nothing was heard is known while the clock is a day ahead': [
    { do: 'fault', kind: 'silent checkout', wait: 94_000 },
    { do: 'choose', name: 'Pay ₹10,244.89', wait: 5000 },
    { do: 'press', name: 'Pay', wait: 15_500 },
    { do: 'fault', kind: 'clock a day ahead', wait: 81_000 },
    { do: 'leave', wait: 15_500 },
    { do: 'choose', name: 'Pay ₹10,244.89', wait: 5000 },
    { do: 'press', name: 'Pay', wait: 15_500 },
  ],
};
