import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ENVIRONMENTS } from '@/settings/environments';
import { USDigioWebViewModal } from './USDigioWebViewModal';

const SIGNING = 'https://sign.example/1';
const RETURN = `${ENVIRONMENTS.UAT.stocks}zefbonds/digio/unlistedEquities/redirectionUrl/app?id=1&status=success&message=ok`;

const page = () => screen.getByLabelText('Documents to sign');
const mayLoad = (url: string): boolean => page().props.onShouldStartLoadWithRequest({ url });
const post = (data: string, url = SIGNING) =>
  page().props.onMessage({ nativeEvent: { data, url } });

const exits = {
  'the return URL': () => expect(mayLoad(RETURN)).toBe(false),
  'a return URL that has loaded': () => page().props.onNavigationStateChange({ url: RETURN }),
  "the page's message": () => post('{"action":"DIGIO_ESIGN"}'),
  'the close icon': () => fireEvent.press(screen.getByRole('button', { name: 'Close' })),
  'the back action': () => fireEvent(page(), 'requestClose'),
};

async function open() {
  const onClose = jest.fn();
  const view = (uri: string) => <USDigioWebViewModal visible={uri !== ''} {...{ uri, onClose }} />;
  render(view(SIGNING));
  await screen.findByLabelText('Documents to sign');
  return { onClose, show: (uri: string) => screen.rerender(view(uri)) };
}

test.each([
  ['the return URL', { digioCallbackUrl: RETURN }],
  ['a return URL that has loaded', { digioCallbackUrl: RETURN }],
  ["the page's message", { digioCallbackUrl: '' }],
  ['the close icon', {}],
  ['the back action', {}],
] as const)('reports %s, and nothing after it', async (exit, report) => {
  const { onClose } = await open();
  exits[exit]();
  for (const later of Object.values(exits)) later();
  expect(onClose.mock.calls).toEqual([[report]]);
});

test("stays open for other pages, other messages and other sites' messages", async () => {
  const { onClose } = await open();
  expect(mayLoad('https://otp.example/')).toBe(true);
  post('not JSON');
  post('{"action":"DIGIO_ESIGN"}', 'https://evil.example/');
  expect(onClose).not.toHaveBeenCalled();
});

test('keeps its page during a showing, and starts afresh for the next order', async () => {
  const { onClose, show } = await open();
  show('https://sign.example/changed');
  expect(page().props.source).toEqual({ uri: SIGNING });
  act(() => page().props.onError({ nativeEvent: { url: RETURN } }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));

  show('');
  show('https://sign.example/2');
  await screen.findByLabelText('Documents to sign');
  expect(page().props.source).toEqual({ uri: 'https://sign.example/2' });
  mayLoad(RETURN);
  expect(onClose.mock.calls).toEqual([[{}], [{ digioCallbackUrl: RETURN }]]);
});
