import type { Found } from '../steps';

export const gold: Found = {
  'a payment is made whose status can not be read, and the user wants to buy more': [
    { do: 'press', name: 'Buy one-time', wait: 2300 },
    { do: 'press', name: 'Continue', wait: 1600 },
    { do: 'fault', kind: 'lost request', request: 'status', wait: 48_000 },
    { do: 'press', name: 'Pay', wait: 1000 },
    { do: 'leave', wait: 15_500 },
    { do: 'press', name: 'Buy one-time', wait: 1800 },
    { do: 'press', name: 'Continue', wait: 14_000 },
    { do: 'press', name: 'Pay', wait: 15_500 },
  ],
};
