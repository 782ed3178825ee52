/*
 * Drives the signing modal by calling the handlers on its web view's props, while a sandbox
 * answers the KYC callback. The `open` helper starts the sandbox, sets its next response and
 * renders the modal; each test then reports URLs, advances the fake clock and compares the calls
 * to onClose.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { API_ENDPOINT } from '@/settings/environments';
import { startSandboxAs } from '@/testing/sandbox';
import { WebViewModal } from './WebViewModal';

/**
 * This URL is reported as it stands, whereas the callback below has to be requested, and it is the
 * response that gets reported.
 */
const RETURN = `${API_ENDPOINT}zefbonds/digio/redirectionUrl/app?id=1&status=success&message=ok`;
const CALLBACK = `${API_ENDPOINT}zefbonds/digio/onboarding/kycCallback/app?status=success&message=ok`;

const page = () => screen.getByLabelText('Documents to sign');
/**
 * Asks what the web view asks before it loads a URL; false stops the loading.
 */
const mayLoad = (url: string): boolean => page().props.onShouldStartLoadWithRequest({ url });
const reach = (url: string) => page().props.onNavigationStateChange({ url });
/**
 * The async variant lets promises settle between timers, which a pending request needs.
 */
const wait = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(response: object = {}) {
  const sandbox = await startSandboxAs('9000000003');
  await sandbox.control('next', { path: 'kycCallback', ...response });
  // Comes after the awaited sandbox calls, so that those still run on real timers.
  jest.useFakeTimers();
  const onClose = jest.fn();
  const view = (visible: boolean) => (
    <WebViewModal uri="https://sign.example/1" {...{ visible, onClose }} />
  );
  render(view(true));
  await wait();
  return { sandbox, onClose, show: (visible: boolean) => screen.rerender(view(visible)) };
}

afterEach(() => jest.useRealTimers());

test("reports an order's return URL instead of loading it", async () => {
  const { onClose } = await open();
  expect(mayLoad(RETURN)).toBe(false);
  expect(onClose.mock.calls).toEqual([[{ digioCallbackUrl: RETURN }]]);
});

const FETCHED = { success: true, data: { thirdPartyData: { pan: 'ABCPD1234E' } } };

// An empty body is reported as null, which stays distinct from the missing field of a view that
// the user closed.
test.each([
  [FETCHED, FETCHED],
  ['', null],
])('requests the KYC callback once, and reports the body %j', async (body, digioLockerResponse) => {
  const { sandbox, onClose } = await open({ body });
  expect(mayLoad(CALLBACK)).toBe(true);
  // The repeats and the return URL arrive while the first request is pending, and one more
  // callback follows after its result. None may cause a second request or a second report.
  for (const url of [CALLBACK, CALLBACK, RETURN]) reach(url);
  await wait();
  reach(CALLBACK);
  await wait();
  expect(sandbox.requests).toHaveLength(1);
  expect(onClose.mock.calls).toEqual([[{ digioLockerResponse }]]);
});

test('stays open after a failed request, and tries again when the URL is reached again', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { onClose } = await open({ status: 500 });
  reach(CALLBACK);
  await wait();
  expect(logged).toHaveBeenCalledWith('GET Handle Redirect URL (Error):', expect.any(String), 500);
  expect(onClose).not.toHaveBeenCalled();
  // The 500 applied to one response only, so this attempt succeeds.
  reach(CALLBACK);
  await wait();
  expect(onClose.mock.calls).toEqual([[{ digioLockerResponse: expect.any(Object) }]]);
});

test("a response that comes after the close icon doesn't end the next showing", async () => {
  const { onClose, show } = await open({ delay: 3000 });
  reach(CALLBACK);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  show(false);
  show(true);
  // Outlasts the 3000 ms delay, so the late response falls into the second showing. The single
  // empty result is the one from the close icon.
  await wait(4000);
  expect(onClose.mock.calls).toEqual([[{}]]);
});
