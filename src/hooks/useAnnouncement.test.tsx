import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { QueuedModal } from '@/platform/views/QueuedModal';
import { useAnnouncement } from './useAnnouncement';

function Message({ text }: { text?: string }) {
  useAnnouncement(text);
  return null;
}

const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
function heard() {
  const texts = speak.mock.calls.map(([text]) => text);
  speak.mockClear();
  return texts;
}

beforeEach(() => speak.mockClear());

test('a message under a modal waits until the modal is gone, and is spoken once', () => {
  const page = (text: string | undefined, isOpen: boolean, inside?: string) => (
    <>
      <Message text={text} />
      <QueuedModal visible={isOpen}>
        <Message text={inside} />
      </QueuedModal>
    </>
  );
  render(page('Not paid', true, 'Checking'));
  expect(heard()).toEqual(['Checking']);
  screen.rerender(page('Not paid', false));
  expect(heard()).toEqual(['Not paid']);
  screen.rerender(page('Not paid', true));
  screen.rerender(page('Not paid', false));
  expect(heard()).toEqual([]);
  screen.rerender(page(undefined, false));
  screen.rerender(page('Not paid', false));
  expect(heard()).toEqual(['Not paid']);
  screen.rerender(page('Paid', true));
  screen.rerender(page(undefined, true));
  screen.rerender(page(undefined, false));
  expect(heard()).toEqual([]);
});

test('a message on a covered screen waits until the user is back', () => {
  let isFocused = false;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  render(
    <NavigationContext value={navigation as never}>
      <Message text="Not paid" />
    </NavigationContext>,
  );
  expect(heard()).toEqual([]);
  isFocused = true;
  act(() => {
    for (const listener of listeners) listener();
  });
  expect(heard()).toEqual(['Not paid']);
});
