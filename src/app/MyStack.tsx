import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { createElement, type ReactElement, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { PageTitle } from '@/components/common/headers/PageTitle';
import { LazyView } from '@/components/common/LazyView';
import { useIsCovered } from '@/hooks/useIsCovered';
import { DOUBLE_TAP_MS, lastPress, type Place } from '@/platform/lastPress';
import { navigationRef } from '@/platform/navigation';
import { addDeviceControls } from '@/platform/simulator/deviceControls';
import { ignoreSecondTap, isPressIgnored } from '@/platform/views/PressShield';
import { NotificationManagerService } from '@/services/push/NotificationManagerService';
import type { RouteName, RouteParams } from '@/services/routeParams';
import { checkNotifications, InAppNotifications } from './InAppNotifications';
import { listRoutes, openScreen } from './openScreen';
import { ROUTES } from './routes';
import { showMissingScreenToast, useLinks } from './useLinks';

const Stack = createNativeStackNavigator<RouteParams>();

addDeviceControls({ openScreen, listRoutes });

const NEEDED_PARAMS = new Map<string, string>(
  ROUTES.flatMap(({ name, needs }) => (needs ? [[name, needs]] : [])),
);

/** Android's native back button asks first. On iOS, the screen has gone already. */
const isSecondTap = ({ type }: NavigationAction): boolean =>
  type === 'POP' && Platform.OS === 'android' && isPressIgnored();

/**
 * Refuses a route without the parameter it needs. Any other that is already in the stack is popped
 * to instead of pushed again.
 */
function adaptNavigation<Action extends NavigationAction>(action: Action): Action | null {
  if (action.type !== 'NAVIGATE') return action;
  const { name = '', params = {} }: { name?: string; params?: object } = action.payload ?? {};
  const needed = NEEDED_PARAMS.get(name);
  if (needed && !(needed in params)) return null;
  return { ...action, payload: { ...action.payload, pop: true } };
}

const COMMON_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: 'white' },
  gestureEnabled: true,
  // From iOS 26 on, a swipe to the right anywhere would otherwise go back, also one that moves a slide
  // or a slider.
  fullScreenGestureEnabled: false,
  headerTitleAlign: 'left',
  headerTintColor: 'black',
  headerBackTitle: '',
  headerBackButtonDisplayMode: 'minimal',
  headerTitle: ({ children, tintColor }) => <PageTitle color={tintColor}>{children}</PageTitle>,
};

/** Otherwise the back button's `href` would hold the parameters, which may be personal data. */
const NO_LINKING = { enabled: false, prefixes: [] };

/** Screens read their parameters from the navigator. */
const NO_PROPS = {};

/** Every page above the first has its back button here, below the status bar. */
const isBackButton = ({ x, y }: Place) => x < 72 && y < 120;

function ScreenFrame({ children }: { children: ReactElement }) {
  const isCovered = useIsCovered();
  const wasCovered = useRef(false);
  useLayoutEffect(() => {
    const isReturn = wasCovered.current;
    wasCovered.current = isCovered;
    // A link or a push may have opened it, or a swipe may have led back to it.
    const wasPressed = performance.now() - lastPress.at < DOUBLE_TAP_MS;
    // The second "back" in a row is meant for this page.
    const goesOnBack = isReturn && isBackButton(lastPress.place) && navigationRef.canGoBack();
    if (!isCovered && wasPressed && !goesOnBack) ignoreSecondTap();
  }, [isCovered]);
  return children;
}

export function MyStack({ initialRouteName }: { initialRouteName: RouteName }) {
  const [isReady, setIsReady] = useState(false);
  useLinks(isReady);

  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={() => {
        setIsReady(true);
        checkNotifications();
      }}
      onStateChange={NotificationManagerService.onStateChange}
      onUnhandledAction={({ type }: NavigationAction) => {
        if (type !== 'GO_BACK') showMissingScreenToast();
      }}
      documentTitle={{ enabled: false }}
      linking={NO_LINKING}
    >
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={COMMON_OPTIONS}
        screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
        UNSTABLE_router={(original) => ({
          getStateForAction(state, action, options) {
            if (isSecondTap(action)) return state; // null would mean that the action is unknown
            const adapted = adaptNavigation(action);
            return adapted && original.getStateForAction(state, adapted, options);
          },
        })}
      >
        {ROUTES.map(({ name, screen, needs: _, ...route }) => (
          <Stack.Screen key={name} name={name} {...route}>
            {({ navigation }) => {
              if (!('fetch' in screen)) return createElement(screen);
              const needsBackButton = !route.options?.headerShown && navigation.canGoBack();
              const onBack = needsBackButton ? () => navigation.goBack() : undefined;
              return <LazyView code={screen} props={NO_PROPS} onBack={onBack} />;
            }}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
      <InAppNotifications />
    </NavigationContainer>
  );
}
