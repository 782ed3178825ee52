import { formatRupees } from './money';

test.each<[unknown, Parameters<typeof formatRupees>[1], string]>([
  [123456.789, {}, '₹1,23,456.79'],
  [0, {}, '₹0'],
  [-1234.5, {}, '₹-1,234.5'],
  [100000, { space: true }, '₹ 1,00,000'],
  [250.456, { space: true, decimals: 0 }, '₹ 250'],
  [485.4, { style: 'fixed' }, '₹485.40'],
  [3000, { style: 'plain' }, '₹3000'],
  [undefined, {}, '--'],
  ['', { space: true }, '--'],
])('formats %p with %j as %s', (value, options, text) => {
  expect(formatRupees(value, options)).toBe(text);
});
