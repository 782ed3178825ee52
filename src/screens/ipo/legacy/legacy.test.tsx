import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { startSandbox } from '@/testing/sandbox';
import { IpoTableComponent } from './IpoTableComponent';
import { IssueStructure } from './IssueStructure';

const ROUTE = { key: 'ipo', name: 'IpoAssetDetailsScreen', params: { assetCode: 'deccanipo1' } };

async function openPicker() {
  const sandbox = startSandbox();
  render(
    <NavigationRouteContext value={ROUTE}>
      <IpoTableComponent />
    </NavigationRouteContext>,
  );
  await screen.findByText('10.75%');
  return sandbox;
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name));
const units = (series: number) => screen.getByLabelText(`Units of series ${series}`);

test('ticks and units survive a change of payout, and the totals cover every payout', async () => {
  const { requests } = await openPicker();
  press('Select series 60');
  fireEvent.changeText(units(60), '12');
  fireEvent.changeText(units(36), '99');
  press(/^Monthly/);
  fireEvent.press(await screen.findByLabelText('More units of series 24'));
  press('Select series 24');
  press('Yearly, 1 selected');
  expect(units(60)).toHaveDisplayValue('12');
  expect(screen.getByText('₹ 13000')).toBeOnTheScreen();
  expect(requests).toHaveLength(2);

  press('Select series 36');
  press('Select series 36');
  fireEvent.press(screen.getByText('Total Selected Bids : 2'));
  const dialog = within(await screen.findByLabelText('Selected Items'));
  const amounts = dialog.getAllByText(/000$/).map(({ props }) => props.children);
  expect(amounts).toEqual(['12000', '1000']);
});

test('units never fall below zero', async () => {
  await openPicker();
  press('Fewer units of series 36');
  expect(units(36)).toHaveDisplayValue('0');
  fireEvent.changeText(units(36), '-');
  expect(units(36)).toHaveDisplayValue('0');
});

test("a payout that failed to load shows no other's series, and loads at the next press", async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { control, requests } = await openPicker();
  await control('next', { path: requests[0]?.url.pathname, status: 500 });
  press(/^Monthly/);
  await waitFor(() => expect(logged).toHaveBeenCalled());
  expect(screen.queryByRole('checkbox')).toBeNull();
  press(/^Monthly/);
  expect(await screen.findByLabelText('Select series 24')).toBeOnTheScreen();
});

test('the structure orders all series by name, whatever its case', () => {
  const series = ['Sc', 'Sa', 'SB'].map((name) => ({ ISIN: name, productName: name }));
  render(<IssueStructure assetDetails={{ product: 'deccanipo1', series }} />);
  const names = screen.getAllByText(/^S.$/).map(({ props }) => props.children);
  expect(names).toEqual(['Sa', 'SB', 'Sc']);
});
