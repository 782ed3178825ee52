import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MyStack } from '@/app/MyStack';
import { ROUTES } from '@/app/routes';
import { navigationRef } from '@/platform/navigation';
import { ToastHost } from '@/platform/toast';
import type { RouteName, RouteParams } from '@/services/routeParams';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { ThemeProvider } from '@/theme/ThemeContext';
import { startSandbox } from './sandbox';

interface Options<Name extends RouteName> {
  params?: RouteParams[Name];
  /** The phone number of the sandbox user to sign in as. Omit it to stay signed out. */
  as?: string;
}

/** Renders a route with the real store and navigator, against a new sandbox. */
export async function openRoute<Name extends RouteName>(
  name: Name,
  { params, as }: Options<Name> = {},
) {
  // Compile the screen now, not while the test waits for a text.
  const route = ROUTES.find((each) => each.name === name);
  if (route && 'fetch' in route.screen) await route.screen.fetch();
  const sandbox = startSandbox();
  if (as) store.dispatch(setSession(await sandbox.signIn(as)));
  const screen = render(
    <Provider store={store}>
      <ThemeProvider>
        <MyStack initialRouteName="LandingScreen" />
        <ToastHost />
      </ThemeProvider>
    </Provider>,
  );
  await act(async () => navigationRef.reset({ index: 0, routes: [{ name, params }] }));
  return { sandbox, screen };
}
