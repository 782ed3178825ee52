/*
 * Checks which disclaimer `FooterComponent` picks from the store for a given tab, user type and
 * mode. The text is folded at first, so each case presses the button before looking for it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { FooterComponent } from './FooterComponent';

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Disclaimer' }));

beforeEach(() => {
  // A promise that never settles keeps icon requests off the network and from updating components
  // mid-test.
  globalThis.fetch = () => new Promise(() => {}); // no icons
});

// On the home tab the user type decides, with the generic text as fallback, and `mode` is ignored.
// Without a tab `mode` decides, and on the bonds tab the tab outranks the user type.
test.each([
  [{ activeTab: 'home', userType: 'stocks' }, 'On shares'],
  [{ activeTab: 'home', userType: '' }, 'On everything'],
  [{ activeTab: 'home', mode: 'unlistedEquity' }, 'On everything'],
  [{ mode: 'unlistedEquity' }, 'On unlisted shares'],
  [{ activeTab: 'bonds', userType: 'stocks' }, 'On bonds'],
])('%j shows the disclaimer "%s"', (props, text) => {
  const disclaimers = {
    stocks: 'On shares',
    generic: 'On everything',
    unlistedEquity: 'On unlisted shares',
    bonds: 'On bonds',
  };
  store.dispatch(setAppData({ disclaimers }));
  render(
    <Provider store={store}>
      <FooterComponent {...props} />
    </Provider>,
  );
  expect(screen.queryByText(text)).toBeNull();
  press();
  expect(screen.getByText(text)).toBeOnTheScreen();
});
