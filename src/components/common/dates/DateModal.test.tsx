/*
 * Walks through `DateModal` by its accessible names and collects each confirmed date.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs, { type Dayjs } from 'dayjs';
import { DateModal } from './DateModal';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('picks a distant date through the year and month lists; dates after max are disabled', () => {
  const chosen: string[] = [];
  const props = {
    isOpen: true,
    max: dayjs('2026-03-15'),
    value: dayjs('2026-03-10'),
    onConfirm: (date: Dayjs) => chosen.push(date.format('YYYY-MM-DD')),
    onCancel: () => {},
  };
  render(<DateModal {...props} />);

  // The 16th is after `max` and April is wholly beyond it, so neither press has an effect and the
  // first confirmation gives the initial date.
  press('16 March 2026');
  press('Next month');
  press('Confirm');
  // `isOpen` stays true, so the sheet is still there after the first confirmation.
  press(/choose another/);
  press('1985');
  press('February');
  press('28 February 1985');
  press('Confirm');
  expect(chosen).toEqual(['2026-03-10', '1985-02-28']);
});
