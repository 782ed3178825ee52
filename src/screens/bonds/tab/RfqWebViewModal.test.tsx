import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateEndPoint } from '@/http/endPoint';
import { ENVIRONMENTS } from '@/settings/environments';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { ThemeProvider } from '@/theme/ThemeContext';
import { RfqWebViewModal } from './RfqWebViewModal';

const { main, bondsWeb } = ENVIRONMENTS.INDIA;

function open(mainBase: string) {
  const onClose = jest.fn();
  updateEndPoint(mainBase);
  store.dispatch(setSession({ token: 'secret' }));
  render(
    <Provider store={store}>
      <ThemeProvider>
        <RfqWebViewModal visible product="nifty1" productType="mld" onClose={onClose} />
      </ThemeProvider>
    </Provider>,
  );
  return onClose;
}

test("signs in to the asset's page, and closes only when that page asks to go back", async () => {
  const onClose = open(main);
  const page = await screen.findByLabelText('Request for quote');
  expect(page.props.source.uri).toBe(
    `${main}auth/launch?token=secret&redir=${bondsWeb}platform/#/dazodazizaz-asset/mld/nifty1?isSourceApp=true`,
  );

  const post = (action: string, url: string) =>
    fireEvent(page, 'message', { nativeEvent: { data: JSON.stringify({ action }), url } });
  post('DIGIO_ESIGN', bondsWeb);
  post('GO_BACK', 'https://evil.example/');
  expect(onClose).not.toHaveBeenCalled();
  post('GO_BACK', bondsWeb);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a custom server gets no token', async () => {
  open('https://custom.example/');
  expect(await screen.findByText('This page is not available')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Request for quote')).toBeNull();
});
