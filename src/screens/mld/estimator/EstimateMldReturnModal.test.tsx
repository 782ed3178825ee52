import { fireEvent, render, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { EstimateLink } from '../EstimateLink';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const ASSET = { product: 'mld3', multiplier: 1.2, maxReturns: 33, maturityDate: '04/03/2026' };

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressKey = (name: string, key: string) =>
  fireEvent(screen.getByRole('adjustable', { name }), 'keyDown', {
    nativeEvent: { key },
    preventDefault() {},
  });
const figures = () =>
  screen
    .getAllByText(/^(₹ )?[\d,.]+%?$/)
    .slice(-6)
    .map(({ props }) => props.children);

test('the figures follow the sliders, and each opening starts afresh', () => {
  const initial = ['22154.85', '20%', '26586', '₹ 1,00,000', '24%', '₹ 1,24,000'];
  render(<EstimateLink asset={ASSET} />);
  press('Estimate Your Returns');
  expect(figures()).toEqual(initial);

  pressKey('Nifty Initial Level', 'Home');
  pressKey('Nifty Returns', 'PageDown');
  pressKey('My Investment Amount', 'ArrowRight');
  expect(figures()).toEqual(['15000', '3%', '15450', '₹ 2,00,000', '3.6%', '₹ 2,07,200']);
  pressKey('My Investment Amount', 'End');
  expect(screen.getByText('₹ 5,00,00,000')).toBeTruthy();

  press('About Returns on Maturity');
  expect(showAlert).toHaveBeenCalledWith('', expect.stringMatching(/Maturity Date: 3rd Apr 2026$/));

  press('Close');
  press('Estimate Your Returns');
  expect(figures()).toEqual(initial);
});

test.each([
  ['mld3', 3],
  ['mld4', 1],
])('%s explains only what is true of it', (product, count) => {
  render(<EstimateLink asset={{ ...ASSET, product }} />);
  press('Estimate Your Returns');
  expect(screen.getAllByRole('button', { name: /^About (Nifty|Returns)/ })).toHaveLength(count);
});
