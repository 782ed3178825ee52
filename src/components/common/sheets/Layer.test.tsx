import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, type ModalProps, Platform } from 'react-native';
import { navigationRef } from '@/platform/navigation';
import { Layer } from './Layer';

// Simulates the iOS modal: `onShow` and `onDismiss` fire only when the test triggers them.
jest.mock('react-native/Libraries/Modal/Modal', () => ({ __esModule: true, default: 'Modal' }));

const layer = (label: string, isOpen: boolean, children: React.ReactNode = null) => (
  <Layer label={label} isOpen={isOpen}>
    {children}
  </Layer>
);
const pair = (first: boolean | 'unmounted', second: boolean) => (
  <>
    {first !== 'unmounted' && layer('first', first)}
    {layer('second', second)}
  </>
);

const modals = (): { props: ModalProps }[] => screen.UNSAFE_queryAllByType(Modal);
const presented = () => modals().flatMap(({ props }) => (props.visible ? props['aria-label'] : []));
const report = (label: string, event: 'show' | 'dismiss') => {
  const modal = modals().find(({ props }) => props['aria-label'] === label);
  if (!modal) throw new Error(`"${label}" is not mounted.`);
  fireEvent(modal, event);
};
const passTime = () => act(() => jest.advanceTimersByTime(2000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runOnlyPendingTimers();
  jest.restoreAllMocks();
});

test('layers are presented one after another, each once the last is dismissed', () => {
  render(pair(true, true));
  report('first', 'show');
  passTime();
  expect(presented()).toEqual(['first']);

  screen.rerender(pair(false, true));
  screen.rerender(pair(true, true));
  expect(presented()).toEqual([]);
  report('first', 'dismiss');
  expect(presented()).toEqual(['second']);

  report('second', 'show');
  screen.rerender(pair(true, false));
  report('second', 'dismiss');
  expect(presented()).toEqual(['first']);
});

test('a layer closed during its presentation is dismissed after it, a waiting one never shows', () => {
  render(pair(true, true));
  screen.rerender(pair(false, false));
  expect(presented()).toEqual(['first']);
  report('first', 'show');
  expect(presented()).toEqual([]);
  report('first', 'dismiss');
  expect(modals()).toEqual([]);
});

test('a nested layer opens after its parent and closes before it', () => {
  const nested = (isOpen: boolean) => layer('outer', isOpen, layer('inner', true));
  render(nested(true));
  expect(presented()).toEqual(['outer']);
  report('outer', 'show');
  expect(presented()).toEqual(['outer', 'inner']);
  report('inner', 'show');

  screen.rerender(nested(false));
  expect(presented()).toEqual(['outer']);
  report('inner', 'dismiss');
  expect(presented()).toEqual([]);
});

test.each([
  ['is unmounted while open', true, pair('unmounted', true)],
  ['never reports its dismissal', true, pair(false, true)],
  ['is never presented', false, pair(true, true)],
])('a layer that %s does not block the next', (_, isShown, next) => {
  render(pair(true, false));
  if (isShown) report('first', 'show');
  screen.rerender(next);
  expect(presented()).not.toContain('second');
  passTime();
  expect(presented()).toContain('second');
});

test('a covered screen shows none of its layers but an open web page, until the user returns', async () => {
  jest.replaceProperty(Platform, 'OS', 'android'); // without a queue
  const Stack = createNativeStackNavigator();
  const page = (label: string, isOpen: boolean) => (
    <Layer label={label} isOpen={isOpen} staysWhenCovered>
      {null}
    </Layer>
  );
  const app = (lateLayersAreOpen: boolean) => (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="HomeScreen">
          {() => (
            <>
              {layer('sheet', true)}
              {page('signing page', true)}
              {layer('late sheet', lateLayersAreOpen)}
              {page('late page', lateLayersAreOpen)}
            </>
          )}
        </Stack.Screen>
        <Stack.Screen name="Profile">{() => layer("the other screen's", true)}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  render(app(false));
  expect(presented()).toEqual(['sheet', 'signing page']);

  await act(async () => navigationRef.navigate('Profile'));
  screen.rerender(app(true));
  expect(presented()).toEqual(['signing page', "the other screen's"]);

  await act(async () => navigationRef.goBack());
  expect(presented()).toEqual(['sheet', 'signing page', 'late sheet', 'late page']);
});
