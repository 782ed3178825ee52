import { act, fireEvent } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { openRoute } from '@/testing/openRoute';

test('each tab has its own questions, and a failed request affects only its tab', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { sandbox, screen } = await openRoute('LandingScreen');
  await sandbox.control('next', { path: 'faqs/generic', status: 500 }); // shares are fetched first
  act(() => NavigationService.navigate('GeneralFAQScreen', { productType: 'bullion' }));

  await screen.findByText('About digital gold and silver');
  expect(screen.getByText('How pure is it?')).toBeOnTheScreen();
  const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
  press('Unlisted Shares');
  expect(screen.queryByText('About digital gold and silver')).toBeNull();
  expect(logged).toHaveBeenCalledWith(
    'Error fetching FAQs for unlistedEquities',
    expect.any(String),
    500,
  );
  press('Fixed Deposits');
  expect(screen.getByText('About fixed deposits')).toBeOnTheScreen();
  expect(sandbox.requests.filter(({ url }) => url.pathname.includes('faqs'))).toHaveLength(3);

  press('Unlisted Shares');
  const questions = [null, { section: 'About shares', content: [{ ques: null, ans: null }] }];
  await sandbox.control('next', { path: 'faqs/generic', body: { data: { questions } } });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('About shares')).toBeOnTheScreen();
});
