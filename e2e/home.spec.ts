import type { Page } from '@playwright/test';
import { expect, test } from './app';

/** Came for fixed deposits. */
const CUSTOMER = '9000000002';

/** Drags the page down with a finger. */
async function pull(page: Page) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: heights.map((y) => ({ x: 190, y })),
    });
  await touch('touchStart', 200);
  for (const height of [260, 320, 380]) await touch('touchMove', height);
  await touch('touchEnd');
}

test('home keeps what it shows while the server is down, and refreshes when it is back', async ({
  page,
  app,
}) => {
  app.allowErrors(/Failed to load|Unable to connect/);
  await page.goto('/');
  await app.signIn(CUSTOMER);
  await page.reload();
  const deposit = page.getByText('Uttarkashi Small Finance Bank');
  const note = page.getByText('Loading...');
  await expect(deposit).toBeVisible();

  await page.route('**/uat/**', (route) => route.abort());
  const refused = page.waitForEvent('requestfailed');
  await pull(page);
  await expect(note).toBeVisible();
  await refused;
  await expect(note).toBeHidden();
  await expect(deposit).toBeVisible();

  await page.unroute('**/uat/**');
  const answered = page.waitForResponse(/fixedDeposits\/fd/);
  await pull(page);
  expect((await answered).ok()).toBe(true);
  await expect(deposit).toBeVisible();

  await page.reload();
  await expect(deposit).toBeVisible();
});
