import { fireEvent, render, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LazyOverlay, LazyView, lazyCode } from './LazyView';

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

test('an overlay takes no room while it loads or fails, and reports the failure', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const onFailure = jest.fn();
  const code = lazyCode<object>(() => Promise.reject(new Error('offline')));
  const screen = render(<LazyOverlay code={code} props={{}} onFailure={onFailure} />);
  expect(screen.toJSON()).toBeNull();
  await waitFor(() => expect(onFailure).toHaveBeenCalledTimes(1));
  expect(screen.toJSON()).toBeNull();
});
