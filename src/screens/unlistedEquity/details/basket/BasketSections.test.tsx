import { fireEvent, render, screen } from '@testing-library/react-native';
import { startSandboxAs } from '@/testing/sandbox';
import { BasketSections } from './BasketSections';

const KELVARA = 'INE9KLV01013';
const TARVIKA = 'INE9TRV01011';
const basket = {
  basketConstituents: [
    {
      ISIN: KELVARA,
      minUnits: 10,
      company: { displayName: 'Kelvara', sector: 'Exchanges' },
      price: { price: 999 },
      distribution: { faceValue: 7 },
    },
    { ISIN: TARVIKA, minUnits: 0, company: { displayName: 'Tarvika' } },
    { company: { displayName: 'No ISIN' } },
  ],
};
const button = (name: RegExp) => screen.getByRole('button', { name });

test('each share shows its own quote, and a failed one leaves the others', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const sandbox = await startSandboxAs('9000000003');
  await sandbox.control('next', { path: TARVIKA, status: 500 });
  render(<BasketSections basket={basket} distribution={undefined} />);
  expect(screen.getAllByLabelText('Loading price')).toHaveLength(3);

  await screen.findByText('₹1180');
  expect(button(/Tarvika/)).toHaveTextContent('TarvikaCurrent Price :--');
  expect(button(/No ISIN/)).toHaveTextContent('No ISINCurrent Price :');
  expect(screen.queryByLabelText('Loading price')).toBeNull();
  expect(sandbox.requests.map(({ url }) => url.searchParams.get('units'))).toEqual(['10', '1']);
  expect(logged).toHaveBeenCalledWith('Error fetching prices:', expect.any(String), 500);

  fireEvent.press(button(/Kelvara/));
  expect(button(/Kelvara/)).toHaveTextContent('KelvaraExchanges');
  expect(screen.getByText('₹1180')).toBeOnTheScreen();
  expect(screen.getByText('7')).toBeOnTheScreen();
  expect(button(/Tarvika/)).toBeCollapsed();
});

test('the break-up follows the last distribution without quoting the shares again', async () => {
  const sandbox = await startSandboxAs('9000000003');
  const split = (units: number) => [{ ISIN: TARVIKA, units, unitPrice: 500, amount: units * 500 }];
  render(<BasketSections basket={basket} distribution={split(5)} />);
  await screen.findByText('₹1180');
  fireEvent.press(button(/Basket Breakup/));
  expect(screen.getByRole('heading', { name: 'Tarvika' })).toBeOnTheScreen();

  screen.rerender(<BasketSections basket={basket} distribution={split(250)} />);
  screen.rerender(<BasketSections basket={basket} distribution={undefined} />);
  expect(await screen.findByText('₹1,25,000')).toBeOnTheScreen();
  expect(sandbox.requests).toHaveLength(2);
});
