/*
 * Checks the order of analytics events and callbacks in a row, and the number of dividers in a
 * card. The logging mock and the row's callbacks push into one shared `calls` array, so a single
 * comparison covers both what happened and in which order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Line } from 'react-native-svg';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ChunkyListCard, type ChunkyListCardItemProps } from './ChunkyListCard';

let calls: string[];

beforeEach(() => {
  // A promise that never settles, so no late result can update a component during a test.
  globalThis.fetch = () => new Promise(() => {}); // icons don't matter here
  calls = [];
  jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(({ eventName = '' }) => {
    calls.push(eventName);
  });
});

const row: ChunkyListCardItemProps = {
  text: 'Email us',
  showItemLeft: true,
  iconLeft: 'mail-01',
  // Reads `calls` at press time, so it reaches the array that `beforeEach` has just created.
  itemLeftCallback: () => calls.push('left'),
  showItemRight: true,
  iconRight: 'arrow-narrow-right',
  itemRightCallback: () => calls.push('right'),
  eventName: 'Help_Email',
};

// The mock would push an empty string if it were called without a name, so that case also shows
// that `logEvent` isn't called at all.
test.each<[string, ChunkyListCardItemProps, string[]]>([
  ['logs each press before its callback', row, ['Help_Email', 'left', 'Help_Email', 'right']],
  [
    'does so with an icon button',
    { ...row, itemRightType: 'IconButton' },
    ['Help_Email', 'left', 'Help_Email', 'right'],
  ],
  ['logs nothing without a name', { ...row, eventName: '' }, ['left', 'right']],
  ['ignores presses while disabled', { ...row, disabled: true }, []],
])('a row %s', (_, item, expected) => {
  render(<ChunkyListCard items={[item]} />);
  fireEvent.press(screen.getByRole('button', { name: 'mail 01' }));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(calls).toEqual(expected);
});

test('a press on a text without a callback is still logged', () => {
  render(<ChunkyListCard items={[row]} />);
  fireEvent.press(screen.getByText('Email us'));
  expect(calls).toEqual(['Help_Email']);
});

// With three rows, a plain card draws lines after indexes 0 and 1, and a sheet adds one after
// index 2.
test.each([
  [1, '', 0],
  [3, '', 2],
  [1, 'bottomsheet', 1],
  [3, 'bottomsheet', 3],
] as const)('%i rows in mode "%s" have %i dividers', (count, mode, dividers) => {
  const items = Array.from({ length: count }, (_, key) => ({ key, text: `Row ${key}` }));
  render(<ChunkyListCard mode={mode} items={items} />);
  expect(screen.UNSAFE_queryAllByType(Line)).toHaveLength(dividers);
});
