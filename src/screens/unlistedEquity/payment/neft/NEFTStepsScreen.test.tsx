import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import type { RouteParams } from '@/services/routeParams';
import { openRoute } from '@/testing/openRoute';

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const button = () => screen.getByRole('button', { name: 'Initiate Order' });

async function open(
  virtualAccountDetails: RouteParams['NEFTStepsScreen']['virtualAccountDetails'],
) {
  jest.useFakeTimers();
  const setShowPaymentSuccess = jest.fn();
  await openRoute('NEFTStepsScreen', {
    as: '9000000003',
    params: {
      assetDetails: { ISIN: 'INE9KLV01013', product: 'KELVARA', category: 'live' },
      units: 10,
      amount: 11800,
      virtualAccountDetails,
      setShowPaymentSuccess,
    },
  });
  return setShowPaymentSuccess;
}

test('the order can be initiated after the four steps, and a double press returns once', async () => {
  const setShowPaymentSuccess = await open([
    { accountNumber: '2223000111', ifsc: 'SAHB0000777', amount: 11_770.5 },
    { accountNumber: '2223000222', ifsc: 'SAHB0000888' },
  ]);
  expect(screen.getByText('2223000111')).toHaveProp('selectable', true);
  expect(screen.getByText('SAHB0000777')).toBeOnTheScreen();
  expect(screen.getByText('₹11,770.5')).toBeOnTheScreen();
  expect(screen.queryByText(/222$|888$/)).toBeNull();

  for (const time of [2500, 2500, 2500, 2499]) await wait(time);
  expect(button()).toBeDisabled();
  await wait(1);
  const initiate = button();
  act(() => {
    fireEvent.press(initiate);
    fireEvent.press(initiate);
  });
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'UnlistedEquityAssetDetailsScreen',
    params: { category: 'live', isin: 'INE9KLV01013', assetCode: 'KELVARA' },
  });
  await wait(499);
  expect(setShowPaymentSuccess).not.toHaveBeenCalled();
  await wait(1000);
  expect(setShowPaymentSuccess.mock.calls).toEqual([[true]]);
});

test('without a receiver, the account number and IFSC are shown as missing', async () => {
  await open([]);
  expect(screen.getAllByText('--')).toHaveLength(2);
});
