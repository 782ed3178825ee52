import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { USStocksService } from '@/api/USStocksService';
import { navigationRef } from '@/platform/navigation';
import { showResultToast, showToast } from '@/platform/toast';
import { openRoute } from '@/testing/openRoute';
import { advance, button, isolateEachTest, press } from '@/testing/walkFlow';

jest.mock('@/platform/toast');
isolateEachTest();

const AGREE = 'Agree & continue';
const navigationCallback = jest.fn();

const WINDOW_HEIGHT = 600;

async function open() {
  const { sandbox } = await openRoute('LandingScreen', { as: '9000000009' });
  act(() => navigationRef.navigate('AccountSetupScreen', { navigationCallback }));
  await screen.findByText(/employment details/);
  const sent = () =>
    sandbox.requests
      .filter(({ url }) => url.pathname.endsWith('user/initialize'))
      .map(({ body }) => body);
  return { inject: (fault: object) => sandbox.control('next', fault), sent };
}

const isEnabled = (name: string) => button(name)?.props.accessibilityState.disabled !== true;
const tap = async (text: string, position = 0) => {
  fireEvent.press(screen.getAllByText(text)[position] as never);
  await advance(600);
};

async function fillIn({ liquid = '$0 - $4999  (upto ₹3.5 L)' } = {}) {
  for (const [field, option] of [
    ['Employment type', 'Information'],
    ['Employment status', 'Employed'],
  ] as const) {
    fireEvent.press(screen.getByRole('button', { name: field }));
    await advance(400);
    await tap(option);
  }
  await press('Next');
  await tap(liquid);
  await tap('$5000 - $99,999  (₹3.5 L - ₹70 L)', 1);
  await tap('10+ years');
  await tap('$5000 - $99,999  (₹3.5 L - ₹70 L)', 2);
  await press('Next');
}

/** Every view is at the top, so this is how far the end of the terms is below it. */
async function showEndOfTerms(distance: number) {
  const page = screen.UNSAFE_getAllByType(ScrollView).at(-1);
  if (!page) throw new Error('The page does not scroll');
  fireEvent.scroll(page, { nativeEvent: { contentOffset: { y: -distance } } });
  fireEvent(page, 'layout', { nativeEvent: { layout: { height: WINDOW_HEIGHT } } });
  await advance(400);
}

beforeAll(() =>
  Object.assign(View.prototype, { getBoundingClientRect: () => ({ top: 0, height: 0 }) }),
);

test('the account is opened with the answers, and the page that asked for it is told', async () => {
  const { sent } = await open();
  await fillIn();
  expect(isEnabled(AGREE)).toBe(false);
  await showEndOfTerms(WINDOW_HEIGHT + 50);
  expect(isEnabled(AGREE)).toBe(false);
  await showEndOfTerms(WINDOW_HEIGHT);
  await press(AGREE, 3000);
  expect(sent()).toEqual([
    {
      token: expect.any(String),
      employmentType: 'INFORMATION',
      employmentStatus: 'EMPLOYED',
      usTaxPayer: false,
      networthLiquid: '4999',
      networthTotal: '99999',
      investmentExperience: 'YRS_10_',
      annualIncome: '99999',
      directorOf: null,
      politicallyExposedNames: null,
      rule14b: true,
      dataSharing: true,
      termsOfUse: true,
      privacyPolicy: true,
      customerAgreement: true,
      stockalTermsOfUse: true,
      marketDataAgreement: true,
    },
  ]);
  expect(navigationCallback.mock.calls).toEqual([[{ refresh: true }]]);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'LandingScreen' });
});

test('after a refusal the answers can be corrected', async () => {
  const { sent } = await open();
  await fillIn({ liquid: '$200,000+  (Above ₹1.4 cr)' });
  await showEndOfTerms(0);
  await press(AGREE);
  expect(showToast).toHaveBeenCalledWith('error', expect.stringContaining('check your answers'));
  expect(screen.queryByText('Setting up your account')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  await advance();
  await tap('$5000 - $99,999  (₹3.5 L - ₹70 L)');
  await press('Next');
  await press(AGREE, 3000);
  expect(sent()).toHaveLength(2);
  expect(navigationCallback).toHaveBeenCalledTimes(1);
});

test('nobody has to wait for a slow partner: the result is told later', async () => {
  const { sent } = await open();
  await fillIn();
  await showEndOfTerms(0);
  const { initializeUser } = USStocksService;
  jest.spyOn(USStocksService, 'initializeUser').mockImplementationOnce(async (request) => {
    await new Promise((resolve) => setTimeout(resolve, 40_000));
    return initializeUser(request);
  });
  await press(AGREE);
  expect(button('Close')).toBeUndefined();
  await advance(15_000);
  await press('Close');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'LandingScreen' });
  expect(showResultToast).not.toHaveBeenCalled();

  await advance(30_000);
  const told = jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
  expect(told).toEqual(['Your account for US stocks is ready.']);
  expect(sent()).toHaveLength(1);
  expect(navigationCallback).not.toHaveBeenCalled();
});
