/*
 * Runs the app's own API client against the sandbox, from the application for an account to a
 * purchase on the partner's pages. Each test signs a user in first, as the later calls act for the
 * stored session. The tests of the review move the clock instead of waiting, which works because
 * the account's state is derived from `Date.now()`.
 */
import { type InitializeUserRequest, USStocksService } from '@/api/USStocksService';
import { SESSION_KEY } from '@/http/session';
import { storage } from '@/platform/storage';
import { NO_EMPLOYMENT, toRequest } from '@/screens/usStocks/setup/answers';
import { startSandbox } from '@/testing/sandbox';

const { initializeUser, fetchUserKycStatus, getSSOLink, fetchStocksList } = USStocksService;

/**
 * A complete application that is accepted at once. The tests override single answers, so each
 * refusal has one cause.
 */
const application = toRequest(
  { ...NO_EMPLOYMENT, employmentType: 'INFORMATION', employmentStatus: 'EMPLOYED' },
  {
    networthLiquid: '4999',
    networthTotal: '99999',
    investmentExperience: 'YRS_1_2',
    annualIncome: '99999',
  },
);

async function signIn(phone: string) {
  const session = await startSandbox().control('sign-in', { phone });
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
}

const apply = async (changes: Partial<InitializeUserRequest> = {}) =>
  (await initializeUser({ ...application, ...changes })).data;
const status = async () => (await fetchUserKycStatus()).data.data;
/**
 * An empty string stands for a missing link, so a test can compare it directly.
 */
const linkTo = async (target = {}) => (await getSSOLink(target)).data.data?.ssoLink ?? '';

/** Returns a partner page's text or, after submitting a form, the redirect location. */
async function open(link: string, form?: Record<string, string>) {
  // Without a form the body stays undefined and the page is fetched with GET.
  const body = form && new URLSearchParams(form).toString();
  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  const response = await fetch(link, body ? { method: 'POST', body, headers } : undefined);
  // Styles are removed together with their content first, because stripping only the tags would
  // leave the CSS in the text. Every remaining tag or run of whitespace becomes a space.
  return response.status === 303
    ? (response.headers.get('location') ?? '')
    : (await response.text()).replace(/<style>.*?<\/style>/gs, '').replace(/<[^>]+>|\s+/g, ' ');
}

// The second row raises the liquid worth to 200000, above the total of 99999 in the base
// application.
test.each([
  ['an answer is missing', { annualIncome: '' }, /answer all questions/],
  ['the answers contradict each other', { networthLiquid: '200000' }, /cannot be higher/],
])('no account is opened when %s', async (_, changes, reason) => {
  await signIn('9000000005');
  expect(await apply(changes)).toMatchObject({
    success: false,
    message: expect.stringMatching(reason),
  });
  expect((await status())?.customerId).toBeFalsy();
  expect(await linkTo()).toBe('');
});

test('a student waits for the broker, other users get an account at once', async () => {
  // The spy calls the real clock until a value is set.
  const now = jest.spyOn(Date, 'now');
  await signIn('9000000005');
  expect((await apply({ employmentStatus: 'STUDENT' })).success).toBe(true);
  expect(await status()).toMatchObject({
    customerId: '',
    accountReason: 'The US broker is reviewing your application',
  });
  // The argument is computed before the mock takes effect. It is therefore at least 30 seconds
  // after the application, and the account opens at exactly that point.
  now.mockReturnValue(Date.now() + 30_000);
  expect((await status())?.customerId).toBeTruthy();
  now.mockRestore();

  await signIn('9000000005');
  await apply();
  expect((await status())?.customerId).toBeTruthy();
});

test('a rejected user can apply again', async () => {
  const now = jest.spyOn(Date, 'now');
  await signIn('9000000005');
  await apply({ employmentStatus: 'UNEMPLOYED' });
  // A second application is refused while the first is under review. It succeeds once the
  // rejection has taken effect.
  expect((await apply()).success).toBe(false);
  now.mockReturnValue(Date.now() + 30_000);
  expect((await status())?.accountReason).toMatch(/rejected/);
  expect((await apply()).success).toBe(true);
  expect((await status())?.customerId).toBeTruthy();
  now.mockRestore();
});

test('the partner sells at the price in the app, and only with enough cash', async () => {
  await signIn('9000000003');
  const { data } = await fetchStocksList({ sortBy: 'trending' });
  const stock = data.data?.find(({ code }) => code === 'MRUN');
  if (!stock?.price) throw new Error('She has none of these yet, and there are none to buy');
  const link = await linkTo({ type: 'stocks', symbol: stock.code });
  expect(await open(link)).toContain(`$${stock.price.toFixed(2)}`);

  // The first purchase fails for lack of cash. After $500 is added the same order passes, since
  // `buy` refuses only amounts above the cash.
  expect(await open(link, { buy: '500' })).toMatch(/short$/);
  await open(link, { add: '500' });
  expect(await open(link, { buy: '500' })).not.toMatch(/short$/);
  // Repeats the rounding to four decimals that the purchase uses, so the number matches the page's
  // text exactly.
  const units = Math.round((500 / stock.price) * 1e4) / 1e4;
  expect(await open(await linkTo())).toContain(`${units} shares`);
});
