/*
 * Checks an issue's sections against small records. The cases lean on absent, zero and unreadable
 * fields, which have to end as placeholders or leave a part out.
 */
import { render, screen, within } from '@testing-library/react-native';
import { IssuerDetails } from './IssuerDetails';
import { IssueStructureComponent } from './IssueStructureComponent';
import { MoreResources } from './MoreResources';
import { issueMetrics } from './metrics';

const product = 'nilgiriipo1';

// The last two cases expect the same six placeholders: one for a record without the fields, the
// other for an unreadable date, zeros and an empty string.
test.each([
  [
    {
      openDate: '2026-01-29',
      closeDate: '2026-02-12T17:00:00',
      xirr: 9.5,
      minAmt: 100_000,
      principalRepayment: 'At maturity',
      couponType: 'Monthly',
    },
    ['29th Jan 2026', '12th Feb 2026', '9.5%', '₹1,00,000', 'At maturity', 'Monthly'],
  ],
  [{}, Array(6).fill('--')],
  [{ openDate: 'soon', xirr: 0, minAmt: 0, couponType: '' }, Array(6).fill('--')],
])('the key figures of %j', (fields, values) => {
  expect(issueMetrics({ product, ...fields }).map(({ value }) => value)).toEqual(values);
});

test("each of the issuer's points has one colon and a readable value", () => {
  // The date is read month first, so 02/07 is 7 February. One label already ends in a colon, which
  // must not be doubled.
  const asset = { product, faceValue: 1000, issueType: 'public_issue', issueDate: '02/07/2024' };
  render(<IssuerDetails assetDetails={asset} />);
  for (const point of [
    'Face Value: ₹1000',
    'Original Mode of Issue: Public Issue',
    'Issue Open Date: 7th Feb 2024',
    'Rating: --',
  ]) {
    expect(screen.getByText(point)).toBeOnTheScreen();
  }
});

test('the structure lists the active series by name, and is hidden without any series', () => {
  const series = [
    { ISIN: 'c', productName: 'III', isActive: true, couponRate: 0 },
    { ISIN: 'b', productName: 'II', isActive: false },
    { ISIN: 'a', productName: 'I', isActive: true, maxTenure: 24, couponRate: 8.65, xirr: 9 },
  ];
  render(<IssueStructureComponent assetDetails={{ product, series }} />);
  const cells = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(cells.slice(cells.indexOf('Yield') + 1)).toEqual([
    ...['I', '24\nmonths', '--', '--', '8.65%', '9%'],
    ...['III', '--', '--', '--', '--', '--'],
  ]);

  screen.rerender(<IssueStructureComponent assetDetails={{ product, series: [] }} />);
  expect(screen.toJSON()).toBeNull();
});

test('only the documents that the issue has are linked', () => {
  const productInfoMemorandum = 'https://files.example/prospectus.pdf';
  render(
    <MoreResources assetDetails={{ product, productInfoMemorandum, ratingRationaleUrl: '' }} />,
  );
  // `getByRole` throws on several matches, so this also proves that the empty URL got no link.
  expect(within(screen.getByRole('link')).getByText('Prospectus')).toBeOnTheScreen();
});
