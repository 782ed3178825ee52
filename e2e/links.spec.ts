import type { Page } from '@playwright/test';
import { expect, test } from './app';

/** A fixed deposit user. */
const CUSTOMER = '9000000002';

test('a pop-up for a tab appears only on that tab, and not again once closed', async ({
  page,
  app,
}) => {
  await app.start(CUSTOMER);
  const openTab = async (name: string) => {
    await page.getByRole('tab', { name }).click();
    await expect(page.getByRole('tab', { name, selected: true })).toBeVisible();
  };
  const message = page.getByText('Deposits now pay 9 % a year');
  const expectNoMessage = async () => {
    await page.waitForTimeout(1500); // the pop-up has a one-second delay
    await expect(message).toBeHidden();
  };

  await openTab('FD');
  await openTab('Home');
  const data = {
    subType: 'popUp',
    triggerScreen: 'FDLandingScreen',
    title: 'Deposits now pay 9 % a year',
  };
  await app.device('deliverBackgroundPush', { messageId: 'new-rates', data });
  await page.reload();
  await openTab('More');
  await expectNoMessage();
  await openTab('FD');
  await expect(message).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(message).toBeHidden();

  await openTab('Home');
  await openTab('FD');
  await expectNoMessage();
  await page.reload();
  await expectNoMessage();
});

async function signIn(page: Page) {
  await page.getByRole('button', { name: 'Get Started' }).click();
  await page.getByLabel('Mobile number').fill(CUSTOMER);
  await page.getByRole('button', { name: 'Get OTP' }).click();
  await page.getByLabel('One-time password').fill('1234');
}

test('a link that is opened while signed out is followed after the sign-in', async ({
  page,
  app,
}) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible();
  await app.device('openLink', 'dazodazizaz://contact?uri=https://foreign.example');
  await signIn(page);
  await expect(page.getByRole('heading', { name: 'Contact Us' })).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('support@parvelmoney.example')).toBeVisible();

  await page.getByLabel('Go back').click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a link waits until the contact details are verified', async ({ page, app }) => {
  await app.start('9000000006');
  await page.getByLabel('Mobile number').fill('9876500006');
  await app.device('openLink', 'dazodazizaz://contact');
  await page.getByRole('button', { name: 'Get OTP' }).click();
  await page.getByLabel('One-time password').fill('1234');
  await expect(page.getByRole('heading', { name: 'Contact Us' })).toBeVisible();
});

test('the referral code of a login link is sent with the sign-up', async ({ page, app }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible();
  await app.device('openLink', 'dazodazizaz://login?utm_source=mail%20%231&ref_code=ASHA');
  await page.getByLabel('Mobile number').fill('9876500001');
  const signUp = page.waitForRequest(/auth\/register/);
  await page.getByRole('button', { name: 'Get OTP' }).click();
  expect((await signUp).postDataJSON()).toMatchObject({ ref_code: 'ASHA', utm_source: 'mail #1' });
});

test('the simulator opens a route by name, and lists the routes for an unknown one', async ({
  page,
  app,
}) => {
  await app.start(CUSTOMER);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await app.device('openScreen', 'GeneralFAQScreen', { productType: 'bullion' });
  await expect(page.getByRole('tab', { name: 'Gold & Silver', selected: true })).toBeVisible();
  await expect(app.device('openScreen', 'Nowhere')).rejects.toThrow(/"Nowhere".*HomeScreen/);
});
