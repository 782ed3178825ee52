import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemedButton } from './ThemedButton';

test.each([
  [{}, 1],
  [{ variant: 'outlined' }, 1],
  [{ variant: 'disabled' }, 0],
  [{ isLoading: true }, 0],
] as const)('with %j a press calls onPress %i times', (props, times) => {
  const onPress = jest.fn();
  render(<ThemedButton buttonLabel="Upload" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Upload' }));
  expect(onPress).toHaveBeenCalledTimes(times);
});
