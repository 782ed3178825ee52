import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { BannerModalComponent } from './BannerModalComponent';

const KEY = 'show-referral-modal';
const Stack = createNativeStackNavigator();
const popUp = () => screen.queryByLabelText('Referral offer', { includeHiddenElements: true });
const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function mount() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="HomeScreen">{() => <BannerModalComponent />}</Stack.Screen>
        <Stack.Screen name="Profile">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => jest.runOnlyPendingTimersAsync());
}

beforeEach(() => {
  jest.useFakeTimers();
  return storage.clear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['the close button', () => press(/Close/), 'HomeScreen'],
  [
    'the back action',
    () => fireEvent(screen.getByLabelText('Referral offer'), 'requestClose'),
    'HomeScreen',
  ],
  ['the picture', () => press(/Refer and earn/), 'Profile'],
])('%s dismisses the pop-up for good', async (_, dismiss, route) => {
  await mount();
  dismiss();

  expect(popUp()).toBeNull();
  expect(NavigationService.getCurrentScreen()).toBe(route);
  expect(await storage.getItem(KEY)).toBe('false');

  screen.unmount();
  await mount();
  expect(popUp()).toBeNull();
});

test('stays hidden when the stored dismissal cannot be read', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await storage.setItem(KEY, 'false');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('I/O error'));

  await mount();
  expect(popUp()).toBeNull();
});
