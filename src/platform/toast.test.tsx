import { act, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { showToast, ToastHost } from './toast';

test('a toast stays for its remaining time after its modal closes', () => {
  jest.useFakeTimers();
  const app = (isOpen: boolean) => (
    <>
      <ToastHost />
      {isOpen && (
        <Modal>
          <ToastHost />
        </Modal>
      )}
    </>
  );
  render(app(true));
  act(() => showToast('success', 'Saved'));
  screen.rerender(app(false));
  act(() => jest.advanceTimersByTime(2900));
  screen.getByText('Saved');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Saved')).toBeNull();
});
