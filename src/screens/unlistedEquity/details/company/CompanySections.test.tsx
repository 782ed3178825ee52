/*
 * Renders all the company sections with small records and works them through presses, as a user
 * would. The tests cover what the sections remember (a year for each statement, the tab, the open
 * blocks), what they hide when data is missing, and which document links they open.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { CompanySections } from './CompanySections';

const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, { name }));

/**
 * Values may be text or numbers. The 0 is there to prove that a zero is shown and not taken for a
 * missing value.
 */
const profitAndLossTable = {
  fiscalYears: ['FY25', 'FY24'],
  data: [{ title: 'Revenue', values: ['1,612', 0] }],
};
/**
 * Has one year more than the other table, so its third column can be reached only if each
 * statement has its own index.
 */
const companyFinancials = {
  fiscalYears: ['2025', '2024', '2023'],
  data: [{ title: 'Assets', values: [900, 800, 700] }],
};

test('each statement keeps its own year', () => {
  render(<CompanySections item={{ profitAndLossTable, companyFinancials }} />);
  press('tab', 'Key Financials');
  expect(screen.getByText('1,612')).toBeOnTheScreen();
  press('button', 'Fiscal year FY25');
  press('button', 'FY24');
  // The old year is gone from the button, and the list that also held it has closed.
  expect(screen.queryByText('FY25')).toBeNull();

  press('button', 'Fiscal year FY24');
  press('tab', 'Balance Sheet');
  // 900 is the first column: choosing FY24 moved only the other statement to its second.
  expect(screen.getByText('900')).toBeOnTheScreen();
  press('button', '2023');
  expect(screen.getByText('700')).toBeOnTheScreen();
  press('tab', 'Profit & Loss');
  // Back on the first statement, FY24 is still selected and its revenue is 0.
  expect(screen.getByText('0')).toBeOnTheScreen();
});

// Only one of the two statements is present, and that hides the whole financials tab, not just the
// missing half.
test('a sparse record shows neither half of the financials nor documents', () => {
  render(<CompanySections item={{ profitAndLossTable, annualReports: { data: [] } }} />);
  expect(screen.queryByText(/₹|undefined/)).toBeNull();
  press('tab', 'Key Financials');
  expect(screen.queryByText('Profit & Loss')).toBeNull();
  expect(screen.queryByText('Documents')).toBeNull();
});

test('a reload keeps the selected tab and the open blocks', () => {
  render(<CompanySections item={{}} />);
  press('tab', 'Shareholding');
  press('button', 'About Co.');
  // While loading, the titles disappear but the components must stay mounted, as the selected tab
  // and the open blocks are their state.
  screen.rerender(<CompanySections item={{}} loading />);
  expect(screen.queryByText('About Co.')).toBeNull();
  screen.rerender(<CompanySections item={{ strengths: ['No debt'] }} />);
  expect(screen.getByText('Holding')).toBeOnTheScreen();
  expect(screen.getByText('No debt')).toBeOnTheScreen();
});

test('only documents on the web are opened', async () => {
  // With the platform agreeing to any address, only the app's own check can hold back the payment
  // link.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const data = [
    { title: 'Missing' },
    { title: 'Payment', values: ['upi://pay?pa=someone@bank'] },
    { title: 'Report', values: ['https://files.example/report.pdf'] },
  ];
  render(<CompanySections item={{ annualReports: { data } }} />);
  press('button', 'Documents');
  // Each row is pressed, including the one without an address, so the single expected call also
  // proves that the other two did nothing.
  for (const { title } of data) press('link', title);
  await waitFor(() => expect(open.mock.calls).toEqual([['https://files.example/report.pdf']]));
});
