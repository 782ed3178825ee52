/*
 * Checks how a starting UPI id is put together, and which handles a platform is offered.
 */
import { initialUpi, offeredHandles, type UpiHandles } from './upi';

test.each([
  ['new@upi', 'old@oksbi', 'new', '@upi'],
  ['@upi', 'old@oksbi', 'old', '@upi'],
  ['', 'old@oksbi', 'old', '@oksbi'],
  ['', 'old', 'old', '@ybl'],
  ['', undefined, '', '@ybl'],
])('starts from %j, else from the stored %j', (current, stored, localPart, handle) => {
  expect(initialUpi(current, stored)).toEqual({ localPart, handle });
});

test.each([
  ['android', ['@c', '@b', '@a']],
  ['ios', ['@c', '@a']],
] as const)('offers the handles of %s by their order, ties as listed', (platform, expected) => {
  const handles: UpiHandles = [
    { order: 10, name: 'B', android: true, handle: '@b' },
    { order: 10, name: 'A', android: true, ios: true, handle: '@a' },
    { order: 9, name: 'C', android: true, ios: true, handle: '@c' },
  ];
  // Entries B and A share order 10 and keep their listed places after C with 9.
  expect(offeredHandles(handles, platform).map(({ handle }) => handle)).toEqual(expected);
});
