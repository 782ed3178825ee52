import { fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';

/** Opens a dropdown. Its list waits for the field's position, which jest's views never report. */
export function openDropdown(name: string | RegExp) {
  jest
    .mocked(View.prototype.measure)
    .mockImplementationOnce((report) => report(0, 0, 200, 44, 16, 100));
  fireEvent.press(screen.getByRole('button', { name }));
}

export function chooseOption(dropdown: string | RegExp, option: string) {
  openDropdown(dropdown);
  fireEvent.press(screen.getByText(option));
}
