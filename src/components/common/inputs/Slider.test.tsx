import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';
import { Slider } from './Slider';

const onChange = jest.fn();
const slider = () => screen.getByRole('adjustable', { name: 'Level' });
/** A touch `x` points along the track, of which each is 5 steps. The thumb is at 100. */
const at = (x: number, y = 0) => ({ nativeEvent: { pageX: 40 + x, pageY: y, locationX: 10 + x } });

function touch(from: number, to: number, down = 0) {
  fireEvent(slider(), 'responderGrant', at(from));
  const { props } = screen.root.find(
    (node: { props: ViewProps }) => node.props.onMoveShouldSetResponder,
  );
  if (props.onMoveShouldSetResponder(at(to, down))) props.onResponderMove(at(to, down));
  else fireEvent(slider(), 'responderRelease', at(to, down));
}

beforeEach(() => {
  onChange.mockClear();
  render(
    <Slider
      label="Level"
      minimum={1000}
      maximum={2000}
      value={1500.4}
      valueText="1500.4"
      onChange={onChange}
    />,
  );
  fireEvent(slider(), 'layout', { nativeEvent: { layout: { width: 220 } } });
});

test.each([
  ['a tap on the track', 40, 41, 2, [1205]],
  ['a tap on the thumb', 106, 106, 0, []],
  ['a drag of the thumb, held off its centre', 108, 128, 5, [1600]],
  ['a drag past the start', 100, -60, 0, [1000]],
  ['a drag past the end', 40, 300, 0, [2000]],
  ['a scroll that starts on the track', 40, 50, 60, []],
])('%s', (_, from, to, down, values) => {
  touch(from, to, down);
  expect(onChange.mock.calls.flat()).toEqual(values);
});

test('keys and screen readers move it to whole numbers, and Tab is left alone', () => {
  const preventDefault = jest.fn();
  for (const key of ['ArrowUp', 'ArrowLeft', 'PageUp', 'Home', 'End', 'Tab'])
    fireEvent(slider(), 'keyDown', { nativeEvent: { key }, preventDefault });
  for (const actionName of ['increment', 'decrement'])
    fireEvent(slider(), 'accessibilityAction', { nativeEvent: { actionName } });

  expect(onChange.mock.calls.flat()).toEqual([1501, 1499, 1600, 1000, 2000, 1505, 1495]);
  expect(preventDefault).toHaveBeenCalledTimes(5);
});
