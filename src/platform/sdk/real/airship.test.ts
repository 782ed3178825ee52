import { airship } from './airship';

type Listener = (event: object) => void;
const mockListeners = new Set<Listener>();

jest.mock('@ua/react-native-airship', () => ({
  __esModule: true,
  default: {
    addListener: (_: string, listener: Listener) => {
      mockListeners.add(listener);
      return { remove: () => mockListeners.delete(listener) };
    },
  },
  EventType: {},
  iOS: { ForegroundPresentationOption: {} },
}));

test('a link that is tapped while the app has no screen opens once it has one', () => {
  const open = jest.fn();
  const tap = (deepLink: string) => {
    for (const listener of mockListeners) listener({ deepLink });
  };
  const unsubscribe = airship.onDeepLink(open);
  tap('first');
  unsubscribe();
  tap('second');
  airship.onDeepLink(open);
  tap('third');
  expect(open.mock.calls.map(([{ deepLink }]) => deepLink)).toEqual(['first', 'second', 'third']);
});
