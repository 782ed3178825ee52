import { type EntryMode, quickOptions } from './quickOptions';

test.each<[EntryMode, number, string]>([
  ['one-time', 10, '₹10, ₹100, ₹500*, 1 gm, 10 gm'],
  ['one-time', 250, '₹250, ₹500*, 1 gm, 10 gm'],
  ['sip', 50, '₹50, ₹100, ₹500*, ₹1000, ₹3000'],
  ['sip', 100, '₹100, ₹500*, ₹1000, ₹3000'],
  ['sip', 5000, '₹5000'],
])('%s from ₹%i: %s', (mode, min, expected) => {
  const labels = quickOptions(mode, min).map(({ label, isPopular }) =>
    isPopular ? `${label}*` : label,
  );
  expect(labels.join(', ')).toBe(expected);
});
