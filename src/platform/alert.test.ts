import { AppState, Platform } from 'react-native';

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

test('on Android an alert waits until the previous one is closed and the app is active', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  AppState.currentState = 'active';
  const listen = jest.mocked(AppState.addEventListener);
  const { showAlert } = require('./alert') as typeof import('./alert');
  const enter = (state: 'active' | 'background') => {
    AppState.currentState = state;
    for (const [, listener] of listen.mock.calls) listener(state);
  };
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
