import { riskRows } from './riskRows';

test.each([
  [{ product: 'lendingkart1', rating: 'A' }, /rated BBB\+ .* Corporate Guarantee/],
  [{ product: 'lendingkart2', rating: 'A' }, /^This bond is rated A\. /],
  [{ product: 'setuptc1', rating: 'AA' }, /^This PTC is rated AA\. /],
  [{ product: 'deccan2', securityCover: '1.2x' }, /receivables for 1\.2x the outstanding/],
  [{ product: 'deccan2', securityCover: '' }, /receivables for the outstanding/],
])('the credit risk of %j', (bond, mitigation) => {
  expect(riskRows(bond)[0]?.['How have we mitigated them?']).toMatch(mitigation);
});
