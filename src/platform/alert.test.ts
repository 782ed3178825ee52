import { Alert, AppState, Platform } from 'react-native';
import { showAlert } from './alert';

type Press = (action: string, button?: number) => void;
const mockShown: { title: string; answer: Press }[] = [];
jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    // A new alert dismisses the open one.
    showAlert({ title }: { title: string }, _onError: () => void, answer: Press) {
      mockShown.at(-1)?.answer('dismissed');
      mockShown.push({ title, answer });
    },
  },
}));

const titles = () => mockShown.map(({ title }) => title);

function enter(state: 'active' | 'inactive' | 'background'): void {
  AppState.currentState = state;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
}

test('on iOS an alert waits only while the app is in the background, and is shown once', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const shown = () => alert.mock.calls.map(([title]) => title);

  enter('inactive');
  showAlert('Below the control centre');
  expect(shown()).toEqual(['Below the control centre']);

  enter('background');
  showAlert('Question');
  showAlert('Taken back', '', [], { closeWhen: Promise.resolve() });
  await Promise.resolve();
  expect(shown()).toHaveLength(1);
  enter('active');
  enter('inactive');
  enter('active');
  expect(shown().slice(1)).toEqual(['Question']);
  alert.mockRestore();
});

test('on Android an alert waits until the previous one is closed and the app is active', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  AppState.currentState = 'active';
  const onPress = jest.fn(() => showAlert('Third'));

  showAlert('First', '', [{ text: 'Retry', onPress }]);
  showAlert('Second');
  expect(titles()).toEqual(['First']);

  enter('background');
  enter('active');
  expect(titles()).toEqual(['First', 'First']);
  expect(onPress).not.toHaveBeenCalled();

  mockShown.at(-1)?.answer('buttonClicked', -1);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(titles().slice(2)).toEqual(['Second']);

  enter('background');
  mockShown.at(-1)?.answer('dismissed');
  expect(titles().slice(2)).toEqual(['Second']);
  enter('active');
  expect(titles().slice(2)).toEqual(['Second', 'Third']);
});
