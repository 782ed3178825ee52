import type { Page } from '@playwright/test';
import { expect, pauseClock, test } from './app';

const NEW_NUMBER = '98765 43210';

async function requestOtp(page: Page, mobile: string) {
  await page.getByLabel('Mobile number').fill(mobile);
  await page.getByRole('button', { name: 'Get OTP' }).click();
  return page.getByLabel('One-time password');
}

async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logout' }).click();
}

const home = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true });

test('a new user signs up, stays signed in, and signs in again after signing out', async ({
  page,
}) => {
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('button', { name: 'Get Started' }).click();
  const code = await requestOtp(page, NEW_NUMBER);
  await code.fill('1233');
  await expect(page.getByText('Incorrect OTP')).toBeVisible();
  await code.click({ position: { x: 5, y: 30 } });
  await code.press('Backspace');
  await code.press('4');

  await page.getByLabel('Name', { exact: true }).fill('Asha Rao');
  await page.getByLabel('E-mail address').fill('asha@mail.example');
  await page.getByRole('button', { name: 'Get email OTP' }).click();
  await page.getByLabel('Digit 1 of the OTP').fill('1234');
  await page.getByRole('button', { name: 'Verify' }).click();

  await page.getByText('A regular income').click();
  await page.getByRole('button', { name: 'Next' }).click();
  // Home has loaded below the survey, and mentions bonds too.
  await page.getByRole('checkbox', { name: 'Bonds' }).click();
  await page.getByText('1 to 3 years').click();
  const done = page.getByRole('button', { name: 'Done' });
  const { x = 0, y = 0, width = 0, height = 0 } = (await done.boundingBox()) ?? {};
  await pauseClock(page); // the second tap comes at once
  await done.click();

  await expect(home(page)).toBeVisible();
  await page.mouse.click(x + width * 0.6, y + height / 2);
  await page.clock.resume();
  const tabs = ['Home', 'US Stocks', 'FD', 'Bonds', 'Portfolio', 'More'];
  await expect(page.getByRole('tab')).toHaveText(tabs);
  await expect(home(page)).toBeVisible();
  await page.reload();
  await expect(home(page)).toBeVisible();

  await signOut(page);
  const nextCode = await requestOtp(page, NEW_NUMBER);
  await nextCode.fill('4321');
  await expect(page.getByText('Incorrect OTP')).toBeVisible();
  await nextCode.click();
  await nextCode.press('ControlOrMeta+a');
  await nextCode.pressSequentially('1234');
  await expect(home(page)).toBeVisible();
});

test('a tab keeps what was typed in it, until another tab signs in somebody else', async ({
  page,
  context,
  app,
}) => {
  const lastOfStart = page.waitForResponse(/saveFcmToken/);
  await app.start('9000000001');
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Start KYC' }).click();
  const name = page.getByLabel('Full name (as on your PAN card)');
  await name.fill('Ananya Iyer');
  await lastOfStart; // a request without a session restarts the tab

  const other = await context.newPage();
  await other.goto('/');
  await signOut(other);
  await (await requestOtp(other, '90000 00001')).fill('1234');
  await expect(home(other)).toBeVisible();
  await expect(name).toHaveValue('Ananya Iyer');

  await signOut(other);
  await (await requestOtp(other, '90000 00003')).fill('1234');
  await expect(home(page)).toBeVisible();
});
