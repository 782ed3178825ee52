/*
 * Drives a checkbox row through a real state change and checks that its info text follows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BasicList } from './BasicList';

/**
 * Holds the state that the row itself doesn't keep: a press flips `isOn`, and the new
 * `checkStatus` comes back through `items`.
 */
function Declaration() {
  const [isOn, setIsOn] = useState(false);
  const row = {
    key: 'tax',
    text: 'I pay my taxes in India',
    showItemLeft: true,
    itemLeftType: 'Check',
    checkStatus: isOn ? 'active' : 'inactive',
    itemLeftCallback: () => setIsOn(!isOn),
    infoText: 'And nowhere else.',
  } as const;
  return <BasicList items={[row]} />;
}

test('a row shows its info text only while its checkbox is checked', () => {
  // Silenced but recorded, so that a React warning fails the last expectation instead of just
  // being printed.
  const error = jest.spyOn(console, 'error').mockImplementation();
  render(<Declaration />);
  expect(screen.queryByText('And nowhere else.')).toBeNull();
  fireEvent.press(
    screen.getByRole('checkbox', { name: 'I pay my taxes in India', checked: false }),
  );
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy();
  expect(screen.getByText('And nowhere else.')).toBeTruthy();
  expect(error).not.toHaveBeenCalled(); // React warns when `key` is spread into props
});
