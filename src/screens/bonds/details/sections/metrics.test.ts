import { assetSchema } from '@/api/bondRecords';
import { bondMetrics, issuerMetrics } from './metrics';

const bondWith = (fields: object) => assetSchema({ product: 'deccan2', ...fields });

test.each([
  ['Maturity Date', { maturityDate: '03/05/2027' }, '5th Mar 2027'],
  ['Maturity Date', { maturityDate: 'Perpetual' }, '--'],
  ['Security Cover', { securityCover: '' }, 'NA'],
  ['Minimum Investment Amount', { minAmt: '100250.5' }, '₹ 1,00,250.5'],
  ['Minimum Investment Amount', { minAmt: 0 }, '--'],
])('%s of %j is %s', (label, fields, value) => {
  expect(bondMetrics(bondWith(fields))).toContainEqual(expect.objectContaining({ label, value }));
});

test("an issuer's empty and zero figures are left out, and absent ones show dashes", () => {
  expect(
    issuerMetrics(bondWith({ aum: '₹912 Cr', netWorth: '', marketCap: 0, gnpa: '0%' })),
  ).toEqual([
    { label: 'AUM', value: '₹912 Cr' },
    { label: 'Profit After Tax', value: '--' },
    { label: 'GNPA', value: '0%' },
  ]);
});
