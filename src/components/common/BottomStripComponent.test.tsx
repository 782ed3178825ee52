import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { BottomStripComponent } from './BottomStripComponent';

const KEY = 'show-bottom-strip';
const book = jest.fn();

async function show(buttonText?: string) {
  render(<BottomStripComponent message="Talk to us" buttonText={buttonText} buttonAction={book} />);
  expect(screen.toJSON()).toBeNull();
  await act(() => storage.getAllKeys()); // storage operations run in order
}

afterEach(() => {
  jest.restoreAllMocks();
  return storage.clear();
});

test('runs its action, and once closed stays hidden on later screens', async () => {
  await show('Book Now');
  fireEvent.press(screen.getByRole('button', { name: 'Book Now' }));
  expect(book).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Close message' }));
  expect(screen.toJSON()).toBeNull();
  expect(await storage.getItem(KEY)).toBe('false');
  await show();
  expect(screen.toJSON()).toBeNull();
});

test.each([
  ['true', 1],
  ['0', 0],
  ['"0"', 0],
  ['{broken', 0],
])('with %s stored and no button text, it has %i buttons', async (stored, count) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await storage.setItem(KEY, stored);
  await show('');
  expect(screen.queryAllByRole('button')).toHaveLength(count);
});
