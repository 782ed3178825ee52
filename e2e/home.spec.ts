import type { Page } from '@playwright/test';
import { expect, pauseClock, test } from './app';

/** A fixed deposit user. */
const CUSTOMER = '9000000002';

async function pullToRefresh(page: Page) {
  const cdp = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...positions: number[]) =>
    cdp.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: positions.map((y) => ({ x: 190, y })),
    });
  await touch('touchStart', 200);
  for (const y of [260, 320, 380]) await touch('touchMove', y);
  await touch('touchEnd');
}

test('home keeps its content while the server is down, and refreshes when it is back', async ({
  page,
  app,
}) => {
  app.allowErrors(/Failed to load|Unable to connect/);
  await page.clock.install();
  await app.start(CUSTOMER);
  const deposit = page.getByText('Uttarkashi Small Finance Bank');
  const loadingText = page.getByText('Loading...');
  await expect(deposit).toBeVisible();

  await page.route('**/uat/**', (route) => route.abort());
  const failedRequest = page.waitForEvent('requestfailed');
  await pauseClock(page); // the text is shown for a second
  await pullToRefresh(page);
  await expect(loadingText).toBeVisible();
  await page.clock.resume();
  await failedRequest;
  await expect(loadingText).toBeHidden();
  await expect(deposit).toBeVisible();

  await page.unroute('**/uat/**');
  const response = page.waitForResponse(/fixedDeposits\/fd/);
  await pullToRefresh(page);
  expect((await response).ok()).toBe(true);
  await expect(deposit).toBeVisible();

  await page.reload();
  await expect(deposit).toBeVisible();
});

test('a silent host keeps only its own section waiting, and its late answer moves nothing else', async ({
  page,
  app,
}) => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/uat/bonds/**', async (route) => {
    await isAnswered;
    await route.continue();
  });
  await page.clock.install();
  await app.start(CUSTOMER);
  await expect(page.getByRole('tab', { name: 'FD' })).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Uttarkashi Small Finance Bank')).toBeVisible();

  const bonds = page.getByRole('button', { name: 'View bonds on Kivo' });
  const help = page.getByText('Need help?');
  await help.scrollIntoViewIfNeeded();
  // A part of what stands in for the bonds is still in view.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, ((await help.boundingBox())?.y ?? 0) - 200);
  await expect.poll(async () => (await help.boundingBox())?.y).toBeCloseTo(200, 0);
  await expect(bonds).not.toBeAttached();
  answer();
  await expect(bonds).toBeAttached();
  expect((await help.boundingBox())?.y).toBeCloseTo(200, 0);
});
