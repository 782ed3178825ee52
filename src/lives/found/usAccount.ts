import type { Found } from '../steps';

export const usAccount: Found = {
  'an application that never arrived is told of before the next one': [
    { do: 'fault', kind: 'lost request', request: 'application', wait: 20_000 },
    { do: 'press', name: 'Agree & continue', wait: 15_500 },
    { do: 'press', name: 'Close', wait: 18_000 },
    { do: 'fault', kind: 'clock a day ahead', wait: 35_000 },
    { do: 'press', name: 'Your account for US stocks\nis being set up', wait: 2000 },
    { do: 'leave', wait: 15_500 },
    { do: 'press', name: 'Agree & continue', wait: 1300 },
  ],
  'the account is opened by the time that a slow check of it ends': [
    { do: 'press', name: 'Agree & continue', wait: 2300 },
    { do: 'leave', wait: 400 },
    { do: 'fault', kind: 'slow request', request: 'status', wait: 23_000 },
    { do: 'press', name: 'Your account for US stocks\nis being set up', wait: 15_500 },
    { do: 'press', name: 'Close', wait: 500 },
    { do: 'press', name: 'Your account for US stocks\nis being set up', wait: 15_500 },
  ],
  'the details of the KYC are refused once the account is open': [
    { do: 'press', name: 'Agree & continue', wait: 40_000 },
    { do: 'fault', kind: 'refused', request: 'KYC details', wait: 0 },
    { do: 'end session', wait: 14_000 },
  ],
};
