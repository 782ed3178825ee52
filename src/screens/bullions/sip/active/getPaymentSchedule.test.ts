import { getPaymentSchedule } from './getPaymentSchedule';

test.each([
  ['05-03-2025', 'daily', 'Everyday', '05 Mar 2025'],
  ['07-04-2025', 'weekly', 'Every Monday', '07 Apr 2025'],
  ['22-04-2025', 'monthly', '22nd of every month', '22 Apr 2025'],
  ['22-04-2025', undefined, '--', '22 Apr 2025'],
  ['-', 'daily', '--', '--'],
  [undefined, 'weekly', '--', '--'],
] as const)('the next payment on %s of a %s SIP', (date, mode, paymentDay, nextPayment) => {
  expect(getPaymentSchedule(date, mode)).toEqual({ paymentDay, nextPayment });
});
