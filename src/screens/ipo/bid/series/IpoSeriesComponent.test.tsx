import { fireEvent, render, screen } from '@testing-library/react-native';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { IpoSeriesComponent } from './IpoSeriesComponent';

jest.mock('@/platform/toast');

const ANNUAL = { ISIN: 'A', productName: 'I', couponType: 'Annual', faceValue: 1000, unit: 10 };
const MONTHLY = { ISIN: 'B', productName: 'II', couponType: 'Monthly', faceValue: 1000 };
const onNext = jest.fn();
const reset = jest.fn();
const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation();

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));
const field = () => screen.getByLabelText(/^Units of series/);
const type = (text: string) => fireEvent.changeText(field(), text);
const events = () => logEvent.mock.calls.map(([{ eventName }]) => eventName);

beforeEach(() => {
  jest.clearAllMocks();
  render(
    <IpoSeriesComponent
      series={[ANNUAL, MONTHLY]}
      assetCode="ncd1"
      FILTER_UNIT="couponType"
      allFilterValues={['Annual', 'Monthly']}
      initialFilterValue="Annual"
      assetDetailsLoading={false}
      reset={reset}
      onNext={onNext}
    />,
  );
});

test.each([
  ['', '0'],
  ['007', '7'],
  ['12.5', '12'],
  ['-3', '10'],
  ['x3', '10'],
])('typing %p leaves %s units', (text, units) => {
  type(text);
  expect(field()).toHaveDisplayValue(units);
});

test('units of every payout option are counted, listed and handed on', () => {
  fireEvent.press(screen.getByRole('tab', { name: 'Monthly, 0 series chosen' }));
  expect(events()).toEqual(['ncd1_monthly_ipo_series_option']);
  expect(button('Fewer units of series II')).toBeDisabled();
  press('More units of series II');
  expect(screen.getByText('₹11,000')).toBeOnTheScreen();

  press('Next');
  expect(onNext).toHaveBeenCalledWith([ANNUAL, { ...MONTHLY, unit: 1 }]);
  press('Total Selected Bids: 2');
  expect(screen.getAllByText(/^\s*\(Series I+\)$/)).toHaveLength(2);
});

test('a bid outside the limits goes on only offline', () => {
  type('0');
  expect(button('Next')).toBeDisabled();
  expect(screen.getByText(/^Add units/)).toBeOnTheScreen();

  type('9');
  press('Next');
  expect(showToast).toHaveBeenCalledWith('error', 'Minimum bid amount is 10000');

  type('1000');
  press('Next');
  expect(screen.getByText(/maximum of Rs 5 lakhs/)).toBeOnTheScreen();
  press('Close');

  press('More units of series I');
  press('Next');
  press('Proceed Online');
  expect(reset).toHaveBeenCalledTimes(1);
  expect(onNext).not.toHaveBeenCalled();
  press('Proceed Offline');
  expect(onNext).toHaveBeenCalledWith([{ ...ANNUAL, unit: 1001 }, MONTHLY]);
  expect(events()).toEqual(['ncd1_bid_offline']);
});
