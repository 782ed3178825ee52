import { expect, test } from './app';
import { button, INVESTOR } from './offers';

const NEW_USER = '9000000001';
const ISSUE = 'dazodazizaz://dazodazizaz-asset/ipo/nilgiriipo1';

test('a new user follows a link to an issue, places a bid and cancels it', async ({
  page,
  app,
}) => {
  await app.start(NEW_USER);
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await app.device('openLink', ISSUE);

  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await field('Units of series II').fill('25');
  await field('Units of series IV').fill('');
  await field('Units of series VI').fill('0');
  await button(page, 'Next').click();

  await field('PAN Number').fill('abcpd1234e');
  await expect(field('Full Name')).toHaveValue(/Devika Deshmukh/i);
  await field('Demat Number').fill('1208160012345678');
  await field('Re-enter Demat Number').fill('1208160012345678');
  await field('UPI Id').fill('devika');
  await button(page, 'Next').click();

  // The label depends on the market hours.
  await button(page, /Subscribe Now|Pre-Book Now/).dblclick();
  await expect(page.getByText(/^Application Id: \d+/)).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Bid pending')).toBeInViewport();
  await expect(page.getByText('₹ 25,000')).toHaveCount(1);

  await button(page, 'Cancel').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Bid cancelled', { exact: true })).toBeVisible();
  await expect(button(page, 'Cancel')).toBeHidden();
});

test('a bid that is left while it is being placed', async ({ page, app }) => {
  const openIssue = async () => {
    await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
    await app.device('openLink', ISSUE);
  };
  const notice = page.getByText('Your bid is not confirmed yet');
  await app.start(INVESTOR);
  await openIssue();
  await button(page, 'Next').click();
  await page.getByRole('textbox', { name: 'UPI Id' }).fill('vikram');
  await button(page, 'Next').click();
  await app.sandbox('next', { path: 'ipo/bid', delay: 15_000 });
  await button(page, /Subscribe Now|Pre-Book Now/).click();

  await button(page, 'Go back').click();
  await openIssue();
  await expect(notice).toBeVisible();
  await page.reload();
  await openIssue();
  await expect(notice).toBeVisible();
  await expect(button(page, 'Next')).toBeHidden();

  // The list of bids is checked every ten seconds.
  const result = page.getByText(/has been submitted.*UPI mandate within 48 hours/);
  await expect(result).toBeVisible({ timeout: 40_000 });
  await expect(page.getByText('Bid pending')).toHaveCount(3);
  await expect(button(page, 'Next')).toBeVisible();
});
