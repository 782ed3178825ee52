import { expect, test } from './app';

const CUSTOMER = '9000000003';
const lockText = 'Fingerprint is required to open Parvel Money';

test.beforeEach(async ({ page, app }) => {
  await page.goto('/');
  await app.signIn(CUSTOMER);
  await app.device('setSensor', 'Fingerprint');
  await page.reload();
  // The page has loaded before the app listens for pushes.
  await expect(page.getByText(lockText)).toBeVisible();
});

test('the app stays locked until authentication succeeds', async ({ page, app }) => {
  const lock = page.getByText(lockText);
  await expect(lock).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await app.device('pressBack');
  await expect(lock).toBeVisible();

  await page.getByRole('button', { name: 'Unlock' }).click();
  await page.getByRole('button', { name: 'Touch the sensor' }).click();
  await expect(lock).toBeHidden();
});

test('a pop-up waits until the app is unlocked', async ({ page, app }) => {
  const data = { subType: 'popUp', title: 'Your bonds have arrived' };
  await app.device('deliverPush', { messageId: 'order', data });
  await page.waitForTimeout(1500); // the pop-up has a one-second delay
  await expect(page.getByText(data.title)).toBeHidden();
  await page.getByRole('button', { name: 'Touch the sensor' }).click();
  await expect(page.getByText(data.title)).toBeVisible();
});

test('a link and a plain push wait until the app is unlocked', async ({ page, app }) => {
  await expect(page.getByText(lockText)).toBeVisible();
  const partner = `${new URL(page.url()).origin}/prod/web/fd/platform/#/PRVL?action=webview&redirect=home`;
  const partnerOpenings = async () =>
    (await app.device<{ to: string }[]>('events')).filter(({ to }) => to === 'Upswing').length;
  await app.device('deliverPush', { notification: { title: 'Your deposit has matured' } });
  await app.device('openLink', partner);
  await page.waitForTimeout(500);
  await expect(page.getByText('Your deposit has matured')).not.toBeAttached();
  expect(await partnerOpenings()).toBe(0);

  await page.getByRole('button', { name: 'Touch the sensor' }).click();
  await expect(page.getByText('Your deposit has matured')).toBeAttached();
  expect(await partnerOpenings()).toBe(1);
});

test('a session that expires behind the lock leads to the login page', async ({ page, app }) => {
  app.allowErrors(/401/);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await app.sandbox('expire', {});
  await page.reload();
  const alert = page.getByRole('alertdialog').getByText(/expired/);
  await expect(alert).toBeVisible();
  await alert.locator('..').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(lockText)).toBeHidden();
  await expect(page.getByLabel('Mobile number')).toBeVisible();
});

test('logging out from the lock screen clears the session and pending pushes', async ({
  page,
  app,
}) => {
  await page.getByRole('button', { name: 'Cancel' }).click();
  await app.device('deliverPush', { notification: { title: 'Your deposit has matured' } });
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText(lockText)).toBeHidden();
  await expect(page.getByLabel('Mobile number')).toBeVisible();
  await expect(page.getByText('Your deposit has matured')).not.toBeAttached();
  expect(await app.device('readStorage', 'session')).toBeNull();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible();
});
