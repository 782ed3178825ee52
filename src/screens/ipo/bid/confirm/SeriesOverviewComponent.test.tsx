import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BondsService } from '@/api/BondsService';
import { onSessionExpired } from '@/http/expiredSession';
import { markSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { startSandboxAs } from '@/testing/sandbox';
import { SeriesOverviewComponent } from './SeriesOverviewComponent';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn(), ToastHost: () => null }));

const page = {
  setCurrentStep: jest.fn(),
  scrollToTransactionsTimeline: jest.fn(),
  updateTransactions: jest.fn(),
};

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const subscribe = () => button(/Subscribe Now|Pre-Book Now/);

async function show({ product = 'nilgiriipo1', unit = 10 } = {}) {
  const sandbox = await startSandboxAs('9000000009');
  const [asset = { product }] = (await BondsService.getBonds({ product })).data.data ?? [];
  render(
    <SeriesOverviewComponent
      {...page}
      assetCode={product}
      assetDetails={asset}
      selectedSeries={(asset.series ?? []).slice(0, 1).map((entry) => ({ ...entry, unit }))}
      upiId="investor@ybl"
    />,
  );
  const bids = () => sandbox.requests.filter(({ url }) => url.pathname.endsWith('ipo/bid'));
  return { sandbox, bids };
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('a bid needs the consent, is placed once, and leaves no way to place it again', async () => {
  const { bids } = await show({ product: 'kaveriipo1' });
  fireEvent.press(screen.getByRole('checkbox'));
  expect(button('Pre-Book Now')).toBeDisabled();
  expect(screen.getByText(/^Please accept the terms/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('checkbox'));

  act(() => {
    fireEvent.press(subscribe());
    fireEvent.press(subscribe());
  });
  expect(button('Previous step')).toBeDisabled();
  await screen.findByText(/^Your bid will be placed when the IPO opens/);
  expect(screen.getByText(/^Application Id: \d+$/)).toBeOnTheScreen();

  fireEvent.press(button('Close'));
  expect(page.scrollToTransactionsTimeline).toHaveBeenCalledTimes(1);
  expect(subscribe()).toBeDisabled();
  expect(button('Previous step')).toBeDisabled();
  expect(bids()).toHaveLength(1);
});

test('an offline bid asks for no consent, and "Explore More" goes home', async () => {
  await show({ unit: 1001 });
  expect(screen.queryByRole('checkbox')).toBeNull();
  fireEvent.press(subscribe());
  await screen.findByText('Your application has been submitted.');
  fireEvent.press(button('Explore More'));
  expect(mockNavigate).toHaveBeenCalledWith('HomeScreen');
  expect(page.scrollToTransactionsTimeline).not.toHaveBeenCalled();
});

test('a closed issue takes no bid, and says so', async () => {
  await show({ product: 'deccanipo1' });
  expect(button('Deal Expired')).toBeDisabled();
  expect(screen.getByText(/^This issue has closed/)).toBeOnTheScreen();
});

test('a refused bid can be tried again', async () => {
  const { sandbox } = await show();
  await sandbox.control('next', {
    path: 'ipo/bid',
    body: { success: false, message: 'Not today' },
  });
  fireEvent.press(subscribe());
  await waitFor(() => expect(subscribe()).toBeEnabled());
  expect(showToast).toHaveBeenCalledWith('error', 'Not today');
  expect(page.updateTransactions).not.toHaveBeenCalled();
});

test('a bid whose outcome is unknown reloads the list, and is not offered again', async () => {
  const { sandbox } = await show();
  await sandbox.control('next', { path: 'ipo/bid', status: 500 });
  fireEvent.press(subscribe());
  await screen.findByText(/may have gone through/);
  expect(showToast).toHaveBeenCalledWith('error', expect.stringMatching(/may have been placed/));
  expect(page.updateTransactions).toHaveBeenCalledTimes(1);
  expect(subscribe()).toBeDisabled();
  expect(button('Previous step')).toBeEnabled();
});

test('a bid that is placed after its page has closed is still reported', async () => {
  await show();
  fireEvent.press(subscribe());
  screen.unmount();
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('success', expect.any(String)));
});

test('a bid that ends the session shows no toast over the sign-in', async () => {
  const { sandbox } = await show();
  onSessionExpired(async () => markSignOut());
  await sandbox.control('expire', { message: '' });
  fireEvent.press(subscribe());
  await waitFor(() => expect(console.error).toHaveBeenCalled());
  expect(showToast).not.toHaveBeenCalled();
});
