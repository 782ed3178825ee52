import { act, fireEvent, screen } from '@testing-library/react-native';
import { markSignOut } from '@/http/signOutWatch';
import { readEntries, writeEntry } from '@/services/journal/entries';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';

// For tests of a purchase, which run on fake timers.

export function emptyJournal(): void {
  for (const { id } of readEntries()) void writeEntry(id, undefined);
}

/** Starts each test of a file with an empty store, and ends what it leaves running. */
export function isolateEachTest() {
  beforeEach(() => {
    jest.useFakeTimers();
    store.dispatch(clearAllReducers());
    emptyJournal();
    jest.clearAllMocks();
    jest.spyOn(console, 'error').mockImplementation(() => {});
  });
  afterEach(() => {
    markSignOut();
    jest.useRealTimers();
  });
}

export const button = (name: string | RegExp) => screen.queryAllByRole('button', { name }).at(-1);

/** In steps, so that what one timer renders can start the next. */
export async function advance(ms = 1200) {
  for (let left = ms; left > 0; left -= 200) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 200)));
  }
}

export async function press(name: string | RegExp, ms?: number) {
  const control = button(name);
  if (!control) throw new Error(`No button named ${name}`);
  fireEvent.press(control);
  fireEvent.press(control); // a second press must never count
  await advance(ms);
}

export async function answerSigning(choice: 'Sign' | 'Refuse to sign' | 'Sign later') {
  const { props } = screen.getByLabelText('Documents to sign');
  const page = props.source.uri;
  const html = (await (await fetch(page)).text())
    .replaceAll('&amp;', '&')
    .replaceAll('&quot;', '"');
  const button = new RegExp(`data-to="([^>]*)" data-message="([^>]*)">${choice}<`).exec(html);
  const [, url = '', data = ''] = button ?? [];
  act(() => {
    if (data) props.onMessage({ nativeEvent: { url: page, data } });
    else props.onShouldStartLoadWithRequest({ url });
  });
  await advance(400);
}
