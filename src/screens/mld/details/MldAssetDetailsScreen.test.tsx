import { act, fireEvent, screen } from '@testing-library/react-native';
import { BondsService } from '@/api/BondsService';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import { openRoute } from '@/testing/openRoute';
import { advance, answerSigning, button, isolateEachTest, press } from '@/testing/walkFlow';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));
jest.mock('@/screens/profile/Profile', () => ({ Profile: () => null }));

const ARJUN = '9000000004';

const navigate = (params: object) =>
  act(async () => navigationRef.navigate('MldAssetDetailsScreen', params));

async function open(as = ARJUN, assetCode = 'mld4', fault?: object) {
  const { sandbox } = await openRoute('HomeScreen', { as });
  if (fault) await sandbox.control('next', fault);
  await navigate({ assetCode });
  await advance();
  return {
    sent: (path: string) => sandbox.requests.filter(({ url }) => url.pathname.endsWith(path)),
    fail: (path: string) => sandbox.control('next', { path, status: 500 }),
  };
}

async function typeUnits(text: string) {
  fireEvent.changeText(screen.getByLabelText('Units'), text);
  await advance(200);
}

async function chooseTransfer() {
  await press('Invest Now', 400);
  await press('Invest', 400);
  await press('Confirm');
  await answerSigning('Sign');
  await advance(4200);
  fireEvent.press(screen.getByRole('radio', { name: 'NEFT/RTGS' }));
  await press('Pay');
}

isolateEachTest();

test.each([
  ['9000000001', 'Get Started', 'Profile'],
  ['9000000007', 'KYC Pending', 'Profile'],
  ['9000000008', 'KYC Pending', 'MldAssetDetailsScreen'],
])('for %s, "%s" leads to %s', async (phone, label, route) => {
  await open(phone);
  await press(label);
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(screen.queryByText('Please Note')).toBeNull();
});

test.each(['nope', 'deccan2'])('does not show "%s" as a debenture', async (assetCode) => {
  await open(ARJUN, assetCode);
  expect(screen.getByText('We could not find this debenture')).toBeOnTheScreen();
});

test.each(['zefbonds/bonds', 'users/getPans', 'checkpoints/status'])(
  'offers a retry when %s fails, and calls nobody unverified',
  async (path) => {
    await open(ARJUN, 'mld4', { path, status: 500 });
    expect(button(/^Get Started|^KYC/)).toBeUndefined();
    expect(screen.queryByText(/Your KYC/i)).toBeNull();
    await press('Try again');
    expect(button('Invest Now')).toBeEnabled();
  },
);

test('shows the total of the typed units, whichever response comes last', async () => {
  await open('9000000003');
  const { getAssetPrice } = BondsService;
  jest.spyOn(BondsService, 'getAssetPrice').mockImplementationOnce(async (request) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return getAssetPrice(request);
  });
  await typeUnits('7');
  await typeUnits('1a2');
  await advance();
  expect(screen.getByText('₹ 12,00,000')).toBeOnTheScreen();
});

test('orders the typed units once, without events, and keeps them through the reload', async () => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  const { sent } = await open();
  await typeUnits('3');
  logEvent.mockClear();
  await chooseTransfer();
  await press(/^Pay ₹/, 3000);

  expect(sent('pg/purchase').map(({ body }) => body)).toMatchObject([{ units: 3 }]);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/Your order awaits your transfer/)).toBeOnTheScreen();
  expect(screen.getByLabelText('Units')).toHaveDisplayValue('3');
  expect(logEvent).not.toHaveBeenCalled();
});

test('shows the awaited transfer, and its bank details again', async () => {
  await open();
  await chooseTransfer();
  await press('Close');
  expect(screen.getByText('Order initiated')).toBeOnTheScreen();
  await press('Bank transfer details');
  expect(screen.getByText('SAHB0000004')).toBeOnTheScreen();
  await press('Done', 3000);
  expect(screen.queryByText('SAHB0000004')).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
});

test('shows no outdated state when the reload after an order fails', async () => {
  const { fail } = await open();
  await chooseTransfer();
  await fail('checkpoints/status');
  await press(/^Pay ₹/, 3000);
  expect(screen.getByText('We could not load your account')).toBeOnTheScreen();
  expect(screen.queryByText(/Your account is verified/)).toBeNull();
  expect(button('Invest Now')).toBeDisabled();
});

test('starts afresh when it is handed another debenture', async () => {
  await open();
  await typeUnits('3');
  await navigate({ assetCode: 'mld3', refresh: true });
  await advance();
  expect(screen.getByLabelText('Units')).toHaveDisplayValue('1');
  expect(button('Invest Now')).toBeDisabled();
});
