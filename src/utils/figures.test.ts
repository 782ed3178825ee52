import { formatGrams, formatNumber, formatPercent, type NumberOptions } from './figures';

test.each<[unknown, NumberOptions, string]>([
  [999, {}, '999'],
  [1500.456, {}, '1,500.46'],
  ['1500.50', {}, '1,500.5'],
  [-12345678.456, {}, '-1,23,45,678.46'],
  [99999.999, {}, '1,00,000'],
  [1.005, {}, '1.01'],
  [-0.001, {}, '0'],
  [1249.5, { decimals: 0 }, '1,250'],
  [0.000016, { decimals: 5 }, '0.00002'],
  [8.5, { style: 'fixed' }, '8.50'],
  [999.999, { style: 'fixed' }, '1000.00'],
  [-0.001, { style: 'fixed' }, '0.00'],
  [19253.8, { style: 'plain' }, '19253.8'],
  [0.0035 * 100, { style: 'plain' }, '0.35'],
  [100.1 - 100, { style: 'plain' }, '0.1'],
  ['-0', { style: 'plain' }, '0'],
  [1e21, {}, '--'],
])('formats %p with %j as %s', (value, options, text) => {
  expect(formatNumber(value, options)).toBe(text);
});

test.each<[unknown, Parameters<typeof formatPercent>[1], string]>([
  [12.3456, {}, '12.3456%'],
  [0, {}, '0%'],
  [-3.456, { style: 'fixed' }, '-3.46%'],
  [12.3456, { style: 'grouped', signed: true }, '+12.35%'],
  [-3.2, { style: 'grouped', signed: true }, '-3.2%'],
  [0.05, { style: 'fixed', signed: true }, '+0.05%'],
  [0.001, { style: 'fixed', signed: true }, '0.00%'],
])('formats %p per cent with %j as %s', (value, options, text) => {
  expect(formatPercent(value, options)).toBe(text);
});

test.each([
  [0.05123, '0.05123 gm'],
  ['1.5000', '1.5000 gm'],
  [1e-7, '0.0000001 gm'],
])('formats %p grams as %s', (value, text) => {
  expect(formatGrams(value)).toBe(text);
});

test.each([undefined, null, '', ' ', 'NA', Number.NaN, 1 / 0])('shows "--" for %p', (value) => {
  expect(formatNumber(value)).toBe('--');
  expect(formatPercent(value, { signed: true })).toBe('--');
  expect(formatGrams(value)).toBe('--');
});
