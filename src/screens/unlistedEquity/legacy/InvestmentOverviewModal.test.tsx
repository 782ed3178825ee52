/*
 * Renders the order sheet and checks the figures it derives from an order, then how the terms
 * layer and the acceptance checkbox bear on confirming.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { InvestmentOverviewModal } from './InvestmentOverviewModal';

jest.mock('@/platform/views/Animation', () => ({ Animation: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runOnlyPendingTimers();
});

// 100000 over 3 units gives 33,333.33. With 0 units the count stays visible but the price turns to
// dashes, and maxUnits of 900 must not show up among the figures.
test.each([
  [{ units: 3, userAmount: 100000 }, ['3', '₹ 33,333.33', '--', '₹ 1,00,000']],
  [{ units: 0, userAmount: 500 }, ['0', '--', '--', '₹ 500']],
  [undefined, ['--', '--', '--', '--']],
])('the figures are those of the order %p', (orderDetails, figures) => {
  render(
    <InvestmentOverviewModal
      isVisible
      setIsVisible={jest.fn()}
      assetDetails={{ maxUnits: 900 }}
      orderDetails={orderDetails}
    />,
  );
  // The pattern drops the labels and leaves units, price, demat number and total, in the order of
  // the rows.
  const values = screen.getAllByText(/^(₹|--|\d)/).map(({ props }) => String(props.children));
  expect(values).toEqual(figures);
});

test('back closes only the terms, which must be accepted to confirm', () => {
  const setIsVisible = jest.fn();
  render(<InvestmentOverviewModal isVisible setIsVisible={setIsVisible} />);
  fireEvent.press(screen.getByRole('link'));
  // setIsVisible stays uncalled through this, which shows that the sheet beneath is still open.
  fireEvent(screen.getByText('Terms & Conditions'), 'requestClose');
  expect(screen.queryByText('Terms & Conditions')).toBeNull();

  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(setIsVisible).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(setIsVisible).toHaveBeenCalledWith(false);
});
