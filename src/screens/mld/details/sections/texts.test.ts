import { balancedFeatures } from './features';
import { issueFacts } from './issuerProfile';
import { maturityNote } from './maturityNote';
import { mldMetrics } from './metrics';

test.each([
  ['02/27/2029', '27th February 2029'],
  ['2029-02-27', '31st August 2025'],
  [undefined, '31st August 2025'],
])('a maturity date of %s is explained as %s', (maturityDate, date) => {
  expect(maturityNote({ product: 'mld4', maturityDate })).toContain(`\nMaturity Date: ${date}.`);
});

test.each([
  [14, '14%', '14%'],
  [0, '0%', '0%'],
  [undefined, '0%', '--%'],
])('a floor of %s reads %s in the grid and %s in sentences', (minReturns, inGrid, inText) => {
  const asset = { product: 'mld4', minReturns, maxReturns: 30 };
  expect(mldMetrics(asset).find(({ label }) => label === 'Min. Returns')?.value).toBe(inGrid);
  expect(balancedFeatures(asset)[0]?.title).toBe(`Minimum Returns of ${inText} at Maturity`);
  expect(issueFacts(asset)).toContainEqual({
    label: 'Yield',
    value: `Min. Returns ${inText}, Max. Returns 30%`,
  });
});

test.each([
  ['mld3', 'Final Observation Dates'],
  ['MLD3', 'Initial Fixing Level'],
])('%s without figures still fills the grid, down to its %s', (product, lastLabel) => {
  const metrics = mldMetrics({ product });
  expect(metrics).toHaveLength(11);
  expect(metrics.at(-1)?.label).toBe(lastLabel);
  expect(JSON.stringify(metrics)).not.toMatch(/undefined|NaN|Invalid/);
});
