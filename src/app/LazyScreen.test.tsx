import { fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LazyScreen } from './LazyScreen';

test('a screen whose code could not be fetched can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(() => <Text>Bonds</Text>);
  const screen = render(<LazyScreen load={load} />);
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Bonds')).toBeTruthy();
});
