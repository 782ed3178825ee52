import { fireEvent, render, screen } from '@testing-library/react-native';
import { SecretInput } from './SecretInput';

const isHidden = () => screen.queryByText('••••', { includeHiddenElements: true }) !== null;

test('shows the value only while focused, or when asked to', () => {
  const onBlur = jest.fn();
  render(<SecretInput label="Number" value="1234" onBlur={onBlur} />);
  expect(isHidden()).toBe(true);
  fireEvent(screen.getByLabelText('Number'), 'focus');
  expect(isHidden()).toBe(false);
  fireEvent(screen.getByLabelText('Number'), 'blur');
  expect(isHidden()).toBe(true);
  expect(onBlur).toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Show number' }));
  expect(isHidden()).toBe(false);
});

test('a disabled field is read-only and in clear', () => {
  render(<SecretInput label="Number" value="1234" disabled />);
  expect(screen.getByLabelText('Number')).toBeDisabled();
  expect(screen.queryByRole('button')).toBeNull();
  expect(isHidden()).toBe(false);
});
