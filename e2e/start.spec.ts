import { expect, test } from './app';

const SERVER_FAILED = /status of 50\d/;

test('the landing screen shows its slides one after another', async ({ page }) => {
  await page.goto('/');
  const slides = page.getByRole('heading');
  await expect(slides).toHaveCount(3);
  await expect(slides.nth(0)).toBeInViewport();
  await expect(slides.nth(1)).toBeInViewport({ ratio: 1 });
  await expect(slides.nth(2)).toBeInViewport({ ratio: 1 });
  await expect(slides.nth(0)).toBeInViewport({ ratio: 1 });
});

test('when remote config fails, the app opens with the default or cached values', async ({
  page,
  app,
}) => {
  app.allowErrors(SERVER_FAILED);
  await app.sandbox('next', { path: 'remote-config', status: 503 });
  await page.goto('/');
  await expect(page.getByText('The Parvel Money')).toBeAttached();

  await page.reload();
  await expect(page.getByText('Everything')).toBeAttached();
  await expect(async () => {
    expect(await app.device('readStorage', 'public/appData')).toContain('Everything');
  }).toPass();

  await app.sandbox('next', { path: 'remote-config', body: '<h1>Bad gateway</h1>' });
  await page.reload();
  await expect(page.getByText('Everything')).toBeAttached();
});

test('a corrupt session leads to the landing screen and clears the user data', async ({
  page,
  app,
}) => {
  const kycRecord = async () =>
    JSON.parse(await app.device<string>('readStorage', 'root'))?.slices.userKYC.tpdData;
  await app.start('9000000003');
  await expect.poll(kycRecord).toHaveProperty('pan');
  await app.device('writeStorage', 'session', '{');
  await page.reload();
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible();
  expect(await app.device('readStorage', 'session')).toBeNull();
  await expect.poll(kycRecord).toBeNull();
});

test('persisted state that crashes home is dropped, and home recovers', async ({ page, app }) => {
  app.allowErrors(/Cannot (read|destructure) propert/);
  const deposit = page.getByText('Uttarkashi Small Finance Bank');
  const stored = () => app.device<string>('readStorage', 'public/fd');
  await app.start('9000000002');
  await expect.poll(stored).toContain('Uttarkashi');
  await expect(async () => {
    await app.device(
      'writeStorage',
      'public/fd',
      (await stored()).replace('"fdList":[', '$&null,'),
    );
    await page.reload();
    await expect(page.getByText('Sorry, something went wrong')).toBeInViewport();
  }).toPass(); // the running app may overwrite the change before the reload

  await page.getByRole('button', { name: 'Okay' }).click();
  await expect(page.getByText('Sorry, something went wrong')).toBeHidden();
  await expect(deposit).toBeVisible();
});

test('the app opens even when storage writes fail', async ({ page, app }) => {
  app.allowErrors(/Saving the app state/);
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('The storage is full');
    };
  });
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveCount(3);
});

test('a signed-in start downloads less than 500 kB of JavaScript', async ({ page, app }) => {
  await app.start('9000000003');
  await expect(page.getByText('Uttarkashi Small Finance Bank')).toBeVisible();
  await page.waitForLoadState('networkidle');
  const compressedBytes = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  );
  expect(compressedBytes).toBeGreaterThan(100_000);
  expect(compressedBytes).toBeLessThan(500_000);
});
