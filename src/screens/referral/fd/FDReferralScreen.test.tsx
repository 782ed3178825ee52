/*
 * Runs the deposit referral page through its route against a sandbox that records requests.
 * `openPage` opens it for a given phone number and returns helpers for typing, pressing and
 * counting invitations. One test follows an accepted invitation into the dashboard, the other
 * checks that a rejected address stays in the field.
 */
import { fireEvent, waitFor, within } from '@testing-library/react-native';
import { AnalyticsService } from '@/services/AnalyticsService';
import { openRoute } from '@/testing/openRoute';

async function openPage(phone: string) {
  // Replaces the logger with a no-op, so the tests can inspect the event without anything being
  // sent.
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});
  const { sandbox, screen } = await openRoute('FDReferralScreen', { as: phone });
  // `ReferNow` shows this heading only when the link is not empty, so finding it means the
  // referral data has arrived.
  await screen.findByText('Share referral code');
  const type = (email: string) =>
    fireEvent.changeText(screen.getByLabelText("Enter Friend's Email Id"), email);
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  // A function rather than a value, since the recorded requests have to be filtered anew at each
  // check.
  const invitations = () => sandbox.requests.filter(({ url }) => /ref\/fd\/tag/.test(url.pathname));
  return { screen, sandbox, logEvent, type, press, invitations };
}

test('an invited friend appears on the dashboard', async () => {
  const { screen, logEvent, type, press, invitations } = await openPage('9000000003');
  type('Nisha@Mail.example');
  press('Invite');

  // The address was typed with capitals. The toast and the logged event both carry it in lower
  // case.
  expect(await screen.findByText('Invite sent to nisha@mail.example')).toBeOnTheScreen();
  expect(screen.getByLabelText("Enter Friend's Email Id")).toHaveProp('value', '');
  expect(invitations()).toHaveLength(1);
  expect(logEvent).toHaveBeenCalledWith({
    eventName: 'FD_Referral_InviteButtonClick',
    eventData: expect.objectContaining({ friendEmail: 'nisha@mail.example', name: 'Meera Nair' }),
  });

  fireEvent.press(screen.getByRole('link', { name: 'View Referral Dashboard' }));
  expect(await screen.findByText('Referred Friends (6)')).toBeOnTheScreen();
  // Limits the search to the dashboard, because the page behind it has texts of its own.
  const page = within(screen.getByLabelText('Referral Dashboard'));
  expect(page.getByText('₹ 1,200')).toBeOnTheScreen();
  expect(page.getAllByText('nisha@mail.example')).toHaveLength(2); // friends and activities
  press('Close');
  await waitFor(() => expect(screen.queryByText('Referred Friends (6)')).toBeNull());
});

test('keeps an address that is invalid or refused', async () => {
  const { screen, sandbox, type, press, invitations } = await openPage('9000000001');
  // The field is still empty here, which is enough to bring up the error.
  press('Invite');
  expect(screen.getByText('Invalid email id')).toBeOnTheScreen();
  type('rohit.kulkarni@mail');
  // The error stays while the typed address is still incomplete, and goes only once the address
  // matches the pattern.
  expect(screen.getByText('Invalid email id')).toBeOnTheScreen();
  type('rohit.kulkarni@mail.example');
  expect(screen.queryByText('Invalid email id')).toBeNull();
  expect(invitations()).toHaveLength(0);

  press('Invite');
  expect(await screen.findByText(/already has an account/)).toBeOnTheScreen();
  // Must come before the press, as it sets the answer to the next invitation. That answer has no
  // message, so the toast falls back to the general text.
  await sandbox.control('next', { path: 'ref/fd/tag', body: { success: false } });
  press('Invite');
  expect(await screen.findByText('Somthing went wrong')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('rohit.kulkarni@mail.example')).toBeOnTheScreen();
});
