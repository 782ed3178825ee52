import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Linking, Text } from 'react-native';
import { Provider } from 'react-redux';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { Header } from './Header';
import { ScreenHeaderComponent } from './ScreenHeaderComponent';

type Props = ComponentProps<typeof ScreenHeaderComponent>;

const Stack = createNativeStackNavigator();
const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});

beforeEach(() => {
  logEvent.mockClear();
});

function show(props: Props) {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="HomeScreen">
            {() => <ScreenHeaderComponent {...props} />}
          </Stack.Screen>
          <Stack.Screen name="Profile">{() => <Text>This is you</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

test.each<[Props, string[]]>([
  [{ activeTab: 'home' }, ['Ask an expert', 'Profile']],
  [{ activeTab: 'bonds' }, ['Ask an expert']],
  [{ screen: 'fd' }, ['Profile']],
  [{ activeTab: 'home', isHomePageLoading: true }, []],
])('%j offers %j', (props, buttons) => {
  show(props);
  const isRendered = (name: string) => screen.queryByRole('button', { name }) !== null;
  expect(['Ask an expert', 'Profile'].filter(isRendered)).toEqual(buttons);
});

test('the initials open the profile', () => {
  show({ activeTab: 'home', thirdPartyData: { name: 'Ravi Kumar Singh' } });
  fireEvent.press(screen.getByText('RS'));
  expect(screen.getByText('This is you')).toBeOnTheScreen();
  expect(logEvent).toHaveBeenCalledWith({ eventName: 'Home_Profile' });
});

test('"Ask an expert" opens the link from remote config, if there is one', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
  show({ activeTab: 'bonds' });
  const pressExpert = () => fireEvent.press(screen.getByRole('button', { name: 'Ask an expert' }));
  pressExpert();
  expect(open).not.toHaveBeenCalled();
  act(() => {
    store.dispatch(setAppData({ appConf: { zoomLink: 'https://experts.example/book' } }));
  });
  await act(async () => pressExpert());
  expect(open).toHaveBeenCalledWith('https://experts.example/book');
  expect(logEvent.mock.calls).toEqual(Array(2).fill([{ eventName: 'Home_TalkToExpert' }]));
});

test('each header control calls its own callback; icons without a name are not rendered', async () => {
  startSandbox();
  const calls: string[] = [];
  const props = {
    showNavLeft: true,
    navLeftCallback: () => calls.push('left'),
    showNavRight: true,
    navRightIcon: 'x-close',
    navRightCallback: () => calls.push('right'),
    showRightButton: true,
    rightButtonIcon: 'phone',
    rightButtonCallback: () => calls.push('button'),
  };
  const { rerender } = render(<Header {...props} />);
  expect(screen.getAllByRole('button')).toHaveLength(2);
  rerender(<Header {...props} navLeftIcon="arrow-narrow-left" />);
  for (const name of ['Go back', 'phone', 'Close']) {
    fireEvent.press(await screen.findByRole('button', { name }));
  }
  expect(calls).toEqual(['left', 'button', 'right']);
});
