/*
 * Runs the page of one deposit through its route, with a sandbox answering the requests and the
 * step into the partner app mocked. The cases follow a user from reading an offer to booking it,
 * and cover offers that are unavailable, unknown or fail to load. Each test opens the page itself,
 * and recorded calls are cleared in between.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import { openFdPartner } from '@/services/openFdPartner';
import { openRoute } from '@/testing/openRoute';

// Resolving to true is what makes `investNow` reload the transactions.
jest.mock('@/services/openFdPartner', () => ({ openFdPartner: jest.fn(async () => true) }));

/**
 * The spy has no implementation of its own, so the real `logEvent` still runs.
 */
const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
// Clears the recorded calls but keeps the implementations, so the partner mock goes on resolving
// to true.
beforeEach(() => jest.clearAllMocks());

const open = async (assetCode: string) => {
  const opened = await openRoute('UpSwingScreen', { params: { assetCode }, as: '9000000003' });
  const press = (name: string) => fireEvent.press(opened.screen.getByRole('button', { name }));
  return { ...opened, press };
};

test('shows the offer, and all its tenures on request', async () => {
  const { screen, press } = await open('UTKSIN');
  await screen.findByText('About Uttarkashi Small Finance Bank');
  expect(screen.getByText('₹5,000')).toBeOnTheScreen();
  // The tenure cells end in "Months", so the matches count the visible rows: four of this offer's
  // six until the table is expanded.
  expect(screen.getAllByText(/ Months$/)).toHaveLength(4);
  press('View All Tenures');
  expect(screen.getAllByText(/ Months$/)).toHaveLength(6);
  press('Hide');
  expect(screen.getAllByText(/ Months$/)).toHaveLength(4);
});

test('what is booked in the partner app shows on the way back', async () => {
  const { sandbox, screen, press } = await open('SMCBIN');
  // Waits for an existing transaction, so that the first load is over before the next answer is
  // set up.
  await screen.findByText('Cancelled');
  // Plays the booking: while the partner app is open, the next answer for the transactions is
  // replaced by one with a new order. PVM1 can show up only if the page asks again afterwards.
  jest.mocked(openFdPartner).mockImplementationOnce(async () => {
    const data = [{ orderId: 'PVM1', status: 'pending' }];
    await sandbox.control('next', { path: 'transactions/SMCBIN', body: { success: true, data } });
    return true;
  });
  press('Invest Now');
  expect(await screen.findByText('PVM1')).toBeOnTheScreen();
  expect(openFdPartner).toHaveBeenCalledWith('?fsiList=SMCBIN&source=DEEPLINK');
  expect(logEvent).toHaveBeenCalledWith({
    eventName: 'FD_BookFDNow_ButtonClick',
    eventData: expect.objectContaining({ isin: 'INE0SMCB01FD', name: 'Meera Nair' }),
  });
  // The event carries details of the user, but the session's token must stay out of it.
  expect(logEvent.mock.lastCall?.[0].eventData).not.toHaveProperty('token');
});

test('an offer that has ended cannot be booked', async () => {
  const { screen, press } = await open('DGSBIN');
  await screen.findByText('About Dakshin Gram Small Finance Bank');
  // Drops what was logged while the page opened, so that the check below concerns the press alone.
  logEvent.mockClear();
  press('Invest Now');
  expect(logEvent).not.toHaveBeenCalled();
  expect(openFdPartner).not.toHaveBeenCalled();
});

test('tells an unknown offer from a failed load, which can be repeated', async () => {
  const { sandbox, screen, press } = await open('NONE');
  await screen.findByText('We could not find this deposit');
  expect(screen.queryByRole('button', { name: 'Invest Now' })).toBeNull();

  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  // A single answer fails, so the request made by the retry gets through.
  await sandbox.control('next', { path: 'fixedDeposits/fd', status: 500 });
  // Another code changes the key in `UpSwingScreen`, which mounts a new page and starts its
  // requests afresh.
  act(() => navigationRef.navigate('UpSwingScreen', { assetCode: 'BJFLIN' }));
  await screen.findByText('Something went wrong');
  press('Try again');
  expect(await screen.findByText('About Bijoy Finance')).toBeOnTheScreen();
});
