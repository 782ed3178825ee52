import { expect, test } from './app';

test("the browser's back button acts as hardware back, and leaves the app only from the first screen", async ({
  page,
}) => {
  const getStarted = page.getByRole('button', { name: 'Get Started' });
  await page.goto('/prod/web/about');
  await page.goto('/');
  for (let round = 0; round < 2; round += 1) {
    await getStarted.click();
    await expect(page.getByLabel('Mobile number')).toBeVisible();
    await page.evaluate(() => history.back());
    await expect(getStarted).toBeVisible();
  }
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL(/about$/);
});

test('a screen whose bundle fails to load offers a back button', async ({ page, app }) => {
  app.allowErrors(/Failed to load|Opening a screen/);
  await page.goto('/');
  await page.route('**/PhoneLoginScreen-*.js', (route) => route.abort());
  await page.getByRole('button', { name: 'Get Started' }).click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible();
});

test('the back button still works after links were followed in a web page', async ({
  page,
  app,
}) => {
  await app.start('9000000002');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('General FAQs').click();
  await app.device('openLink', 'dazodazizaz://blog');
  const blog = page.frameLocator('iframe');
  await blog.getByRole('link', { name: /Is your fixed deposit insured/ }).click();
  await expect(blog.getByRole('heading', { level: 1 })).toHaveText(/insured/);
  await app.device('pressBack');
  await expect(page.getByRole('tab', { name: 'Gold & Silver' })).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByRole('tab', { name: 'More', selected: true })).toBeVisible();
});
