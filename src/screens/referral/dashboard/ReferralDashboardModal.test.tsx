import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { openRoute } from '@/testing/openRoute';

async function openDashboard(phone: string) {
  await openRoute('ReferralScreen', { as: phone });
  fireEvent.press(await screen.findByText('View referral dashboard'));
  return within(screen.getByLabelText('Your Rewards'));
}

test('shows the totals, the friends and what each of their steps has earned', async () => {
  const page = await openDashboard('9000000003');
  expect(await page.findByText('₹7,750')).toBeOnTheScreen();

  const friends = () => page.getAllByText(/^(Done|Pending)$/);
  const cards = () => page.getAllByRole('button', { name: /@mail.example$/, expanded: false });
  expect(friends()).toHaveLength(10);
  expect(cards()).toHaveLength(4);
  for (const button of page.getAllByRole('button', { name: 'Show More' })) fireEvent.press(button);
  expect(friends()).toHaveLength(15);
  expect(cards().length).toBeGreaterThan(20);

  // The newest step of the latest friend who has invested.
  fireEvent.press(page.getAllByRole('button', { name: 'divya.chandran@mail.example' })[0]);
  expect(page.getByText('First Investment')).toBeOnTheScreen();
  expect(page.getByText('₹ 500')).toBeOnTheScreen();

  fireEvent.press(page.getByRole('button', { name: 'Go back' }));
  await waitFor(() => expect(screen.queryByText('Referred Friends')).toBeNull());
});

test('encourages a user who has invited nobody', async () => {
  const page = await openDashboard('9000000005');
  expect(page.getByText('Referral rewards await!')).toBeOnTheScreen();
  expect(page.getByText('₹0')).toBeOnTheScreen();
  expect(page.queryByText('Activities')).toBeNull();
});

test('a failed load never passes for having invited nobody', async () => {
  const { sandbox } = await openRoute('LandingScreen', { as: '9000000003' });
  await sandbox.control('next', { path: 'ref/myReferrals', status: 500 });
  await act(async () => navigationRef.navigate('ReferralScreen'));
  fireEvent.press(await screen.findByText('View referral dashboard'));
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Referred Friends')).toBeOnTheScreen();
});
