import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { createElement } from 'react';
import { navigationRef } from '@/platform/navigation';
import { showToast } from '@/platform/toast';
import type { RouteName, RouteParams } from '@/services/routes';
import { TextComponent } from '@/theme/TextComponent';
import { LazyScreen } from './LazyScreen';
import { ROUTES } from './routes';

const Stack = createNativeStackNavigator<RouteParams>();

const COMMON_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: true,
  headerTitleAlign: 'left',
  headerTintColor: 'black',
  headerBackTitle: '',
  headerBackButtonDisplayMode: 'minimal',
  headerTitle: ({ children, tintColor = 'black' }) => (
    <TextComponent style={{ fontSize: 18, fontWeight: '600', color: tintColor }}>
      {children}
    </TextComponent>
  ),
};

/** Servers and links name screens too, and may know some that this version of the app doesn't. */
function tellOfMissingScreen({ type }: NavigationAction): void {
  if (type === 'GO_BACK') return;
  showToast('error', 'This page is not available in your version of the app yet.');
}

export function MyStack({ initialRouteName }: { initialRouteName: RouteName }) {
  return (
    <NavigationContainer
      ref={navigationRef}
      onUnhandledAction={tellOfMissingScreen}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={COMMON_OPTIONS}
        // A screen that is already in the stack is returned to, not opened a second time.
        UNSTABLE_router={(original) => ({
          getStateForAction: (state, action, options) =>
            original.getStateForAction(
              state,
              action.type === 'NAVIGATE'
                ? { ...action, payload: { ...action.payload, pop: true } }
                : action,
              options,
            ),
        })}
      >
        {ROUTES.map(({ name, screen, ...route }) => (
          <Stack.Screen key={name} name={name} {...route}>
            {() => ('load' in screen ? <LazyScreen load={screen.load} /> : createElement(screen))}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
