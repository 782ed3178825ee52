import { fireEvent, render, screen } from '@testing-library/react-native';
import { LineChart } from './LineChart';

test('shows the price of the touched point until the touch ends', () => {
  render(
    <LineChart
      aria-label="Price"
      points={[{ value: 0 }, { value: 5 }, { value: undefined }]}
      width={200}
      height={100}
      color="red"
      label={{ text: ({ value }) => `₹${value}`, width: 80, lift: 40 }}
    />,
  );
  const chart = screen.getByRole('slider', { name: 'Price' });
  const at = (x: number) => ({ nativeEvent: { pageX: 30 + x, pageY: 0, locationX: x } });

  fireEvent(chart, 'responderGrant', at(10));
  expect(screen.getByText('₹0')).toBeTruthy();
  fireEvent(chart, 'responderMove', at(120));
  expect(screen.getByText('₹5')).toBeTruthy();
  fireEvent(chart, 'responderMove', at(195));
  expect(screen.queryByText(/₹/)).toBeNull(); // a point without a price
  fireEvent(chart, 'responderMove', at(120));
  fireEvent(chart, 'responderRelease', at(120));
  expect(screen.queryByText(/₹/)).toBeNull();
});
