import { fireEvent, render, screen } from '@testing-library/react-native';
import { InvestmentOverview } from './InvestmentOverview';

const pfStats = {
  userInvestedAmnt: 150000.5,
  pastCoupons: [{ 'Payment Dates': '03/05/2026', CouponPerMonth: 1200 }, { CouponPerMonth: 34.5 }],
};

test("a bond's holding leads to its schedule", () => {
  render(<InvestmentOverview portfolio={{ pfStats, userXirr: 11.2 }} portfolioLoading={false} />);
  for (const text of ['₹--', '₹1,234.5', '₹ 1,50,000.5', '11.2% p.a.']) screen.getByText(text);
  expect(screen.queryByText(/Maturity Date|Payment Schedule/)).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Show more' }));
  screen.getByText('05-03-2026');
  expect(screen.getAllByText('₹ 1,234.5')).toHaveLength(2);
});

test.each([
  [12.345, '12.35%'],
  [0, '0%'],
])("a debenture's returns of %d read %s, and it has no schedule", (absoluteReturns, text) => {
  render(
    <InvestmentOverview
      portfolio={{ pfStats, absoluteReturns }}
      portfolioLoading={false}
      assetType="mld"
      assetDetails={{ product: 'mld4', maturityDate: '03/05/2027' }}
    />,
  );
  screen.getByText(text);
  screen.getByText('5th Mar 2027');
  expect(screen.queryByText(/XIRR|Show more/)).toBeNull();
});

test('nothing is shown without an investment', () => {
  const portfolio = { pfStats: { ...pfStats, userInvestedAmnt: 0 } };
  render(<InvestmentOverview portfolio={portfolio} portfolioLoading={false} />);
  expect(screen.toJSON()).toBeNull();
});
