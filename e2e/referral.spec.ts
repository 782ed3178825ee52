import { expect, test } from './app';

/** Approved, without friends yet. */
const CUSTOMER = '9000000009';

test('a friend who signs up with a copied link shows on the dashboard', async ({
  page,
  context,
  browser,
  extraHTTPHeaders,
  app,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.start(CUSTOMER);
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Refer & Rewards' }).click();
  await page.getByRole('button', { name: 'Refer a friend' }).click();
  await page.getByRole('button', { name: 'Copy Link' }).click();
  await expect(page.getByText('Copied!')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());

  const friend = await (await browser.newContext({ extraHTTPHeaders })).newPage();
  await friend.goto(link);
  await friend.getByRole('button', { name: 'Open the app' }).click();
  await friend.getByRole('button', { name: 'Get Started' }).click();
  await friend.getByLabel('Mobile number').fill('98765 43211');
  await friend.getByRole('button', { name: 'Get OTP' }).click();
  await friend.getByLabel('One-time password').fill('1234');
  await friend.getByLabel('Name', { exact: true }).fill('Asha Rao');
  await friend.getByLabel('E-mail address').fill('asha@mail.example');
  await friend.getByRole('button', { name: 'Get email OTP' }).click();
  await friend.getByLabel('Digit 1 of the OTP').fill('1234');
  await friend.getByRole('button', { name: 'Verify' }).click();
  await expect(friend.getByText('A regular income')).toBeVisible();

  await page.reload();
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Refer & Rewards' }).click();
  await page.getByRole('link', { name: 'View referral dashboard' }).click();
  const row = page.getByRole('row', { name: 'asha@mail.example' });
  await expect(row.getByText('Done')).toBeVisible();
});
