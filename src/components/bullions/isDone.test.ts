/*
 * Pins down how `isDone` weighs flag against message: a true flag outweighs any message, and
 * otherwise the message must contain 'success' in lower case and no negated form of it.
 */
import { isDone } from './isDone';

test.each([
  [{ success: true }, true],
  [{ message: 'SIP cancelled successfully' }, true],
  [{ success: false, message: 'SIP cancelled successfully' }, true],
  [{ success: true, message: 'The previous attempt was unsuccessful' }, true],
  [{ message: 'Unsuccessful, the reply was not a success' }, false],
  [{ message: 'The request was not successful' }, false],
  [{ message: 'Success' }, false],
  [{ success: false, message: 'The SIP cannot be changed now' }, false],
  [{}, false],
])('%j is done: %s', (response, expected) => {
  expect(isDone(response)).toBe(expected);
});
