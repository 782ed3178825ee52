import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { useDrag } from './draggable';
import { KeyboardScroll } from './KeyboardScroll';

const Chart = () => <View testID="chart" {...useDrag()} />;
const page = (hasChart = true) => (
  <KeyboardScroll testID="page">{hasChart && <Chart />}</KeyboardScroll>
);
const canScroll = () => screen.getByTestId('page').props.canCancelContentTouches;

test('a page scrolls again once a drag has ended, or the dragged view is gone', () => {
  render(page());
  fireEvent(screen.getByTestId('chart'), 'responderGrant');
  expect(canScroll()).toBe(false);
  fireEvent(screen.getByTestId('chart'), 'responderEnd');
  expect(canScroll()).toBe(true);

  fireEvent(screen.getByTestId('chart'), 'responderGrant');
  screen.rerender(page(false));
  expect(canScroll()).toBe(true);
});
