import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BottomSheet } from './BottomSheet';

const OPTIONS = ['Salary', 'Savings', 'Inheritance'].map((label) => ({ label, value: label[0] }));
const [SALARY, SAVINGS, INHERITANCE] = OPTIONS;

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  globalThis.fetch = () => new Promise(() => {}); // icons don't matter here
  jest.useFakeTimers();
});

test('single select closes the sheet, then reports; a second tap deselects', () => {
  const calls: unknown[] = [];
  const props = {
    options: OPTIONS,
    showBottomSheet: true,
    closeBottomSheet: () => calls.push('close'),
    onSelect: (chosen: unknown) => calls.push(chosen),
  };
  render(<BottomSheet {...props} />);
  press('Salary');
  press('Savings');
  press('Savings');
  expect(calls).toEqual(['close', [SALARY], 'close', [SAVINGS], 'close', []]);
});

test('multiselect reports on "Done", in the order of the options', () => {
  const onSelect = jest.fn();
  const sheet = (options: typeof OPTIONS) => (
    <BottomSheet multiselect showBottomSheet options={options} onSelect={onSelect} />
  );
  render(sheet(OPTIONS));
  press('Done');
  expect(onSelect).not.toHaveBeenCalled();

  press('Inheritance');
  press('Savings');
  screen.rerender(sheet(OPTIONS.map((option) => ({ ...option })))); // a new but equal list
  press('Salary');
  press('Salary');
  press('Done');
  expect(onSelect).toHaveBeenLastCalledWith([SAVINGS, INHERITANCE]);

  screen.rerender(sheet(OPTIONS.map((option) => ({ ...option, selected: option === SALARY }))));
  press('Done');
  expect(onSelect).toHaveBeenLastCalledWith([SALARY]);
});

test('closeBottomSheet is called 300 ms after each close, and after mounting hidden', () => {
  const close = jest.fn();
  const sheet = (isOpen: boolean) => (
    <BottomSheet title="Year" showBottomSheet={isOpen} closeBottomSheet={close} />
  );
  render(sheet(false));
  wait(299);
  expect(close).not.toHaveBeenCalled();
  wait(1);
  expect(close).toHaveBeenCalledTimes(1);

  screen.rerender(sheet(true));
  wait(1000);
  screen.getByText('Year');
  screen.rerender(sheet(false));
  wait(100);
  expect(close).toHaveBeenCalledTimes(1);
  wait(300);
  expect(close).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Year')).toBeNull();
});

function Parent({ onSelect }: { onSelect(chosen: unknown): void }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <BottomSheet
      options={OPTIONS}
      showBottomSheet={isOpen}
      closeBottomSheet={() => setIsOpen(false)}
      onSelect={onSelect}
    />
  );
}

test('a second tap while the sheet is closing changes nothing', () => {
  const onSelect = jest.fn();
  render(<Parent onSelect={onSelect} />);
  press('Salary');
  press('Salary');
  expect(onSelect).toHaveBeenCalledTimes(1);
});
