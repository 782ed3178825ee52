import { fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LazyView, lazyCode } from './LazyView';

test('a view whose code could not be fetched can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(() => <Text>Bonds</Text>);
  const screen = render(<LazyView code={lazyCode(load)} props={{}} />);
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Bonds')).toBeTruthy();
});
