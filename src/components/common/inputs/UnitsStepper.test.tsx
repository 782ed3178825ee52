import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { UnitsStepper } from './UnitsStepper';

function Units() {
  const [units, setUnits] = useState('10');
  const add = (step: number) => setUnits(String(Number(units) + step));
  return (
    <UnitsStepper
      value={units}
      onChangeText={setUnits}
      onFewer={() => add(-5)}
      onMore={() => add(5)}
    />
  );
}

test('screen readers speak the units after a press, but not while they are typed', () => {
  render(<Units />);
  fireEvent.press(screen.getByRole('button', { name: 'More units' }));
  fireEvent.changeText(screen.getByLabelText('Units'), '6');
  fireEvent.press(screen.getByRole('button', { name: 'Fewer units' }));
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  expect(calls.map(([text]) => text)).toEqual(['15 units', '1 unit']);
});
