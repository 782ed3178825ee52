import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button } from './offers';

async function signUp(page: Page) {
  await page.goto('/');
  await button(page, 'Get Started').click();
  await page.getByLabel('Mobile number').fill('98765 43210');
  await button(page, 'Get OTP').click();
  await page.getByLabel('One-time password').fill('1234');
  await page.getByLabel('Name', { exact: true }).fill('Asha Rao');
  await page.getByLabel('E-mail address').fill('asha@mail.example');
  await button(page, 'Get email OTP').click();
  await page.getByLabel('Digit 1 of the OTP').fill('1234');
  await button(page, 'Verify').click();
  await page.getByText('A regular income').click();
  await button(page, 'Next').click();
  await page.getByRole('checkbox', { name: 'Gold and silver' }).click();
  await page.getByText('1 to 3 years').click();
  await button(page, 'Done').click();
}

async function buyGold(page: Page) {
  await button(page, 'Buy').first().click();
  await page.getByLabel('Amount in rupees').fill('500');
  await expect(page.getByText(/^Gold worth/)).toBeVisible();
  await button(page, 'Buy one-time').click();
  await button(page, 'Continue').click();
  await button(page, 'Pay').click();
  await expect(page.getByText(/gm of gold has been added to your portfolio/)).toBeVisible();
  await button(page, 'Got it').click();
  await expect(page.getByText('Your Gold')).toBeVisible();
}

/** What each tab shows to somebody who has nothing yet. */
const TABS = {
  Home: 'Complete your KYC',
  Shares: 'Kelvara Commodity Exchange',
  'US Stocks': 'Go global with your investments',
  Portfolio: /^Buy your first/,
  Gold: '24K Digital Gold',
};

for (const habit of ['none is 404', 'none is refused']) {
  test(`a new customer opens each tab, buys gold and begins the KYC if ${habit}`, async ({
    page,
    app,
  }) => {
    app.allowErrors(/404/); // the browser lists them
    await app.sandbox('habits', { habits: [habit] });
    await signUp(page);
    for (const [tab, text] of Object.entries(TABS)) {
      await page.getByRole('tab', { name: tab, exact: true }).click();
      await expect(page.getByText(text).first()).toBeVisible();
      await page.waitForLoadState('networkidle');
      await expect(page.getByText(/could not|Something went wrong/)).toBeHidden();
    }
    await buyGold(page);
    await page.getByRole('tab', { name: 'Home' }).click();
    await button(page, 'Profile').click();
    await button(page, 'Start KYC').click();
    await expect(page.getByRole('heading', { name: 'Verify your PAN details' })).toBeVisible();
  });
}
