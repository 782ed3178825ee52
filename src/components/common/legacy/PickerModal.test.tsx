/*
 * Drives the picker through its ref, as a parent would, and reads the wheels by their slider role.
 * The tests cover snapping, saving and cancelling, mismatched value types and keyboard bounds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';
import { type PickerHandle, PickerModal } from './PickerModal';

const OPTIONS = {
  number: [1, 2, 3].map((value) => ({ label: `${value}`, value })),
  unit: ['weeks', 'months'].map((value) => ({ label: value, value })),
};

function open(selectedValues: Record<string, string | number>) {
  const picker = createRef<PickerHandle>();
  const onSave = jest.fn();
  render(
    <PickerModal
      ref={picker}
      options={OPTIONS}
      selectedValues={selectedValues}
      onValueChange={onSave}
    />,
  );
  const show = () => act(() => picker.current?.show());
  show();
  return { show, onSave };
}

const shown = () => screen.getAllByRole('slider').map((wheel) => wheel.props['aria-valuetext']);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Ends a scroll of the first wheel, here the `number` column, at `y` points.
 */
const scrollWheel = (y: number) =>
  fireEvent(screen.UNSAFE_getAllByType(ScrollView)[0], 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { y } },
  });

test('a wheel snaps to a row; "Save" reports all columns, "Cancel" keeps the position', () => {
  const { show, onSave } = open({ number: 1, unit: 'months' });
  expect(shown()).toEqual(['1', 'months']);
  // 61 / 40 is 1.525, which rounds to row 2, the third option.
  scrollWheel(61);
  press('Cancel');
  expect(onSave).not.toHaveBeenCalled();

  show();
  expect(shown()).toEqual(['3', 'months']);
  press('Save');
  expect(onSave).toHaveBeenCalledWith({ number: 3, unit: 'months' });
});

test('a value of the wrong type leaves its wheel at the top', () => {
  // '2' isn't strictly equal to 2 and `unit` has no value at all, so both wheels fall back to row
  // 0.
  open({ number: '2' });
  expect(shown()).toEqual(['1', 'weeks']);
});

test('keys move a wheel within its bounds', () => {
  const { onSave } = open({ number: 2 });
  const wheel = screen.getByRole('slider', { name: 'number' });
  // Starting at row 1, the keys lead to row 2, are refused at 3, go to 0, are refused at -1 and
  // end on row 1, whose value is 2.
  for (const key of ['ArrowDown', 'ArrowDown', 'Home', 'ArrowUp', 'ArrowDown']) {
    fireEvent(wheel, 'keyDown', { nativeEvent: { key }, preventDefault() {} });
  }
  press('Save');
  expect(onSave).toHaveBeenCalledWith({ number: 2 });
});
