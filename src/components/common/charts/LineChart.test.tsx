/*
 * Drives `LineChart` with simulated responder events and checks the label that appears, that a
 * drag leaves the curve alone, and which moves claim the gesture.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';
import * as geometry from './chartGeometry';
import { LineChart } from './LineChart';

/**
 * With a width of 200 the three points lie at x 0, 100 and 200, and the last one has no value.
 */
function renderChart() {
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
  return screen.getByRole('adjustable', { name: 'Price' });
}
/**
 * `pageX` is 30 more than `locationX`, which puts the chart's left edge at 30 on the page.
 */
const at = (x: number, y = 0) => ({ nativeEvent: { pageX: 30 + x, pageY: y, locationX: x } });

test('shows the price of the touched point until the touch ends, without redrawing the curve', () => {
  const drawCurve = jest.spyOn(geometry, 'toSvgPath');
  const chart = renderChart();

  fireEvent(chart, 'responderGrant', at(10));
  expect(screen.getByText('₹0')).toBeTruthy();
  fireEvent(chart, 'responderMove', at(120));
  expect(screen.getByText('₹5')).toBeTruthy();
  fireEvent(chart, 'responderMove', at(195));
  expect(screen.queryByText(/₹/)).toBeNull(); // a point without a price
  fireEvent(chart, 'responderMove', at(120));
  fireEvent(chart, 'responderRelease', at(120));
  expect(screen.queryByText(/₹/)).toBeNull();
  // The touched index is state of `Pointer`, so the moves don't render `Curve` again.
  expect(drawCurve).toHaveBeenCalledTimes(1);
});

test('only a sideways drag takes the gesture from the page', () => {
  fireEvent(renderChart(), 'responderGrant', at(100));
  const { onMoveShouldSetResponder } = screen.root.find(
    ({ props }: { props: ViewProps }) => props.onMoveShouldSetResponder,
  ).props;
  // From the start at 100, these go 2, 10 and 10 sideways against 1, 30 and 3 down. The first is
  // under the threshold and the second is mostly vertical.
  const moves = [at(102, 1), at(110, 30), at(110, 3)];
  expect(moves.map(onMoveShouldSetResponder)).toEqual([false, false, true]);
});
