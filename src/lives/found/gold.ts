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
  'the clock is put right while nobody knows whether an earlier purchase was paid': [
    { do: 'fault', kind: 'clock a day ahead', wait: 154_000 },
    { do: 'press', name: 'Buy one-time', wait: 1900 },
    { do: 'fault', kind: 'silent checkout', wait: 82_000 },
    { do: 'press', name: 'Continue', wait: 54_000 },
    { do: 'press', name: 'Let the payment fail', wait: 1000 },
    { do: 'leave', wait: 15_500 },
    { do: 'type', name: 'Amount in rupees', text: '816', wait: 2800 },
    { do: 'press', name: 'Buy one-time', wait: 2300 },
    { do: 'answer', name: 'Yes, I did', wait: 800 },
    { do: 'answer', name: 'Order again', wait: 800 },
    { do: 'press', name: 'Continue', wait: 1300 },
    { do: 'press', name: 'Pay through a slow bank', wait: 2200 },
  ],
};
