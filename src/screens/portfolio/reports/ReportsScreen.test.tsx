/*
 * Walks through the reports screen as a user would, with a sandbox that records requests and can
 * be told how to answer. The tests open the route through openReports, press buttons by their
 * accessible names, and compare what went out: report URLs, opened links and alerts. They cover
 * the date sheet, failed answers, and leaving while a request is running.
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { ReportsService } from '@/api/ReportsService';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { openRoute } from '@/testing/openRoute';
import { advance, isolateEachTest } from '@/testing/walkFlow';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

isolateEachTest();

async function openReports() {
  const { sandbox, screen } = await openRoute('ReportsScreen', { as: '9000000003' });
  const press = async (name: string | RegExp) =>
    fireEvent.press(await screen.findByRole('button', { name }));
  // Cuts each URL from "reports/" up to "&token", so the token stays out of the comparison.
  // Requests without a match add nothing to the list.
  const sentReports = () =>
    sandbox.requests.flatMap(({ url }) => /reports\/.*(?=&token)/.exec(url.href) ?? []);
  return { sandbox, screen, press, sentReports };
}

test('downloads the transactions of a period, and starts with empty dates each time', async () => {
  const { screen, press, sentReports } = await openReports();
  await press(/transaction history/);
  await press('Download');
  const reason = 'Please choose a start date and an end date.';
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', reason));

  for (const field of ['Start Date', 'End Date']) {
    await press(field);
    await press('Confirm');
    await advance(); // the sheet closes
    await screen.findByRole('button', { name: new RegExp(`${field}, \\w{3} \\d\\d, \\d{4}`) });
  }
  await press('Download');
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(expect.stringContaining('/files/')));
  // The first press did send a request, with both dates empty. In the second, \1 demands the same
  // day twice, because both pickers were confirmed without a change.
  expect(sentReports()).toEqual([
    'reports/transactions?type=s3&startDate=&endDate=',
    expect.stringMatching(/type=s3&startDate=(\d\d\/\d\d\/\d{4})&endDate=\1$/),
  ]);

  await press('Close');
  await press(/holding statement/);
  expect(await screen.findByRole('button', { name: 'Date' })).toBeOnTheScreen();
});

test.each([
  ['a refusal', { status: 503, body: { message: 'Back at 6 pm' } }, 'Back at 6 pm'],
  ['a missing URL', { body: { success: true } }, 'Something went wrong. Please try again'],
  ['an unsafe URL', { body: { success: true, data: 'javascript:1' } }, /^Something went wrong/],
])('%s is explained, and the report can be downloaded again', async (_, fault, message) => {
  const { sandbox, screen, press } = await openReports();
  // Has to be set before the press, since the tax card sends its request at once. The fault is
  // used up by that request, so the later ones succeed.
  await sandbox.control('next', { path: 'reports/tax', ...fault });
  await press(/tax computation/);
  expect(screen.getByRole('button', { busy: true })).toBeOnTheScreen();
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Error', expect.stringMatching(message)),
  );
  expect(openURL).not.toHaveBeenCalled();

  // Two presses in a row start two downloads, and the busy state must last until both have ended.
  await press(/tax computation/);
  await press(/tax computation/);
  await waitFor(() => expect(openURL).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(screen.queryByRole('button', { busy: true })).toBeNull());
});

test.each([{}, { status: 500 }])('nothing opens once the user has left (%j)', async (fault) => {
  const { sandbox, press } = await openReports();
  await sandbox.control('next', { path: 'reports/tax', ...fault });
  const request = jest.spyOn(ReportsService, 'getTaxReports');
  await press(/tax computation/);
  await act(async () => navigationRef.reset({ index: 0, routes: [{ name: 'LandingScreen' }] }));
  // The spy still calls the real method and keeps its promise. Waiting for that promise, even a
  // rejected one, keeps the checks below from passing too early.
  await act(() => Promise.allSettled(request.mock.results.map(({ value }) => value)));
  expect(openURL).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});
