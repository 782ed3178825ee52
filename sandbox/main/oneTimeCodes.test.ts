/*
 * Passes explicit times instead of reading the clock, so that expiry and the rate limit can be
 * tested without waiting.
 */
import { newSandbox } from '../state';
import { sendCode, validateCode } from './oneTimeCodes';

const MINUTE = 60_000;
const phone = '919876543210';

test('a code works once, and for ten minutes', () => {
  const sandbox = newSandbox();
  const check = (code: string, minutes: number) =>
    validateCode(sandbox, phone, code, minutes * MINUTE);

  expect(check('1234', 0)).toContain('expired');
  sendCode(sandbox, phone, 0);
  expect(check('4321', 9)).toContain('Incorrect');
  // Neither a wrong code nor a late attempt uses up the code, so the correct one still works at
  // minute 9 below.
  expect(check('1234', 11)).toContain('expired');
  expect(check('1234', 9)).toBeUndefined();
  expect(check('1234', 9)).toContain('expired');
});

test('at most five codes are sent in half an hour', () => {
  const sandbox = newSandbox();
  const send = (minutes: number) => sendCode(sandbox, phone, minutes * MINUTE);
  // At minute 5, all five earlier codes count. At minute 31, those from minutes 0 and 1 have left
  // the window, which leaves three.
  expect([0, 1, 2, 3, 4, 5, 31].map(send)).toEqual([true, true, true, true, true, false, true]);
});
