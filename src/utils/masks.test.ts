import { upperAlphanumeric } from './masks';

test('a pasted code loses its separators and is upper-cased', () => {
  expect(upperAlphanumeric(' abcpd-1234 ße')).toBe('ABCPD1234E');
});
