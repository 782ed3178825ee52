import { render, screen } from '@testing-library/react-native';
import { Color } from '@/theme/tokens';
import { InvestmentOverview } from './InvestmentOverview';

test.each([undefined, { amountInvested: 0 }])('%j shows nothing, even while loading', (holding) => {
  render(<InvestmentOverview holding={holding} loading />);
  expect(screen.toJSON()).toBeNull();
});

test.each([
  [
    { currentMTM: 96544, profitInPerc: -3.456, profitInAmount: -3456, units: 80 },
    'Current value₹96,544-3.46%Invested₹1,00,000Units80P&L₹-3,456',
  ],
  [{}, 'Current value₹--0%Invested₹1,00,000Units--P&L₹--'],
])('shows the figures of %j', (figures, text) => {
  render(<InvestmentOverview holding={{ amountInvested: 100000, ...figures }} loading={false} />);
  expect(screen.root).toHaveTextContent(`INVESTMENT OVERVIEW${text}`);
});

test('a loss is red', () => {
  const holding = { amountInvested: 100, profitInPerc: -3, profitInAmount: -3 };
  render(<InvestmentOverview holding={holding} loading={false} />);
  const red = { color: Color.Text.validation.error.LIGHT };
  expect(screen.getByText('-3.00%')).toHaveStyle(red);
  expect(screen.getByText('₹-3')).toHaveStyle(red);
});
