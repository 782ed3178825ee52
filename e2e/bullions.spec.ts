import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button } from './offers';

/** Ananya, who has never bought gold. */
const NEW_CUSTOMER = '9000000001';
/** Meera, who has a weekly gold SIP. */
const CUSTOMER = '9000000003';

async function openGoldTab(page: Page) {
  await page.getByRole('tab', { name: 'Gold' }).click();
  await expect(page.getByText('Help & Support')).toBeVisible();
}

/** The button is disabled for a moment when the price is requested. */
async function pressBuy(page: Page) {
  await expect(page.getByText(/^Gold worth/)).toBeVisible();
  await button(page, 'Buy one-time').click();
}

const weight = (page: Page) => page.getByText(/^[\d.]+ gm$/).first();

test('gold is bought, shows in the holding, and is sold', async ({ page, app }) => {
  await app.start(NEW_CUSTOMER);
  await openGoldTab(page);
  await button(page, 'Buy').first().click();

  await page.getByLabel('Amount in rupees').fill('2500');
  await expect(page.getByText(/^Gold worth ₹2427/)).toBeVisible();
  await pressBuy(page);
  await expect(page.getByText('₹2,500')).toBeVisible();
  await expect(page.getByText(/^00:\d\d$/)).toBeVisible();
  await button(page, 'Continue').click();
  // The partner's holdings follow some seconds later.
  const before = { data: { XAU: { total_quantity: 0 } } };
  await app.sandbox('next', { path: '/portfolio', times: 3, body: before });
  await button(page, 'Pay').click();
  await expect(page.getByText(/gm of gold has been added to your portfolio/)).toBeVisible();
  await button(page, 'Got it').click();

  await expect(page.getByText('Your Gold')).toBeVisible();
  const bought = await weight(page).textContent();
  await button(page, 'Sell').click();
  await expect(page.getByText(`${bought} Gold`)).toBeVisible();
  await page.getByRole('checkbox', { name: 'Sell all my Gold' }).click();
  await expect(page.getByLabel('Amount in rupees')).toHaveValue(/\d/);
  await button(page, 'Next').click();
  await page.getByRole('radio').first().click();
  await button(page, 'Next').click();
  await expect(page.getByText(/will be credited to your UPI Id/)).toBeVisible();
  await button(page, 'Sell Gold').click();
  await expect(page.getByText(/Your gold has been sold successfully/)).toBeVisible();
  await button(page, 'Got it').click();
  await expect(page.getByText('24K Digital Gold')).toBeVisible();
});

/** Opens the sheet that sells gold for ₹300. */
async function reviewSale(page: Page) {
  await button(page, 'Sell').click();
  await page.getByLabel('Amount in rupees').fill('300');
  await expect(page.getByLabel('Weight in grams')).toHaveValue(/\d/);
  await button(page, 'Next').click();
  await page.getByRole('radio').first().click();
  await button(page, 'Next').click();
  await expect(page.getByText(/will be credited to your UPI Id/)).toBeVisible();
}

test('a sale that is ended before its payout', async ({ page, app }) => {
  await app.start(CUSTOMER);
  await openGoldTab(page);
  await reviewSale(page);
  await app.sandbox('next', { path: 'execute-order', delay: 2000 });
  const execution = page.waitForRequest(/execute-order/);
  await button(page, 'Sell Gold').click();
  await execution;

  const payouts: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('initiate/payout')) payouts.push(request.postDataJSON());
  });
  await page.reload();
  await expect(page.getByText(/Your gold has been sold successfully/)).toBeVisible();
  expect(payouts).toEqual([
    expect.objectContaining({ order_id: (await execution).postDataJSON().order_id }),
  ]);
  await page.reload();
  await openGoldTab(page);
  expect(payouts).toHaveLength(1);
});

test('a payout that fails during the next order is told, and leaves its sheet open', async ({
  page,
  app,
}) => {
  await app.start(CUSTOMER);
  await openGoldTab(page);
  await reviewSale(page);
  const refusal = { success: false, message: 'Closed.' };
  await app.sandbox('next', { path: 'initiate/payout', body: refusal, delay: 8000 });
  await button(page, 'Sell Gold').click();
  await button(page, 'Got it').click();
  await button(page, 'Buy more').click();
  await pressBuy(page);
  await expect(page.getByText('Total amount (including GST)')).toBeVisible();
  await expect(page.getByText(/has been sold, but not paid out/)).toBeVisible();
  await expect(page.getByText('Total amount (including GST)')).toBeVisible();
  await expect(button(page, 'Continue')).toBeEnabled();
});

test('a purchase whose payment got no response is asked about before the next one', async ({
  page,
  app,
}) => {
  app.allowErrors(/ERR_FAILED/);
  await page.route('**/gateway/pay', (route) => route.abort());
  await app.start(CUSTOMER);
  await openGoldTab(page);
  await button(page, 'Buy more').click();
  await pressBuy(page);
  await button(page, 'Continue').click();
  await button(page, 'Pay').click();
  await expect(page.getByText('Payment Incomplete')).toBeVisible();
  await button(page, 'Retry').click();
  await page.reload();
  await openGoldTab(page);
  const notice = page.getByText('Your payment may be on its way').filter({ visible: true });
  await expect(notice).toBeVisible();
  await button(page, 'Buy more').click();
  await expect(page.getByText('Choose an amount or quantity')).toBeVisible();
  await expect(notice).toBeVisible();
  await pressBuy(page);
  await expect(page.getByText('Did you pay for your last order of gold')).toBeVisible();
});

test('a SIP is set up once its mandate is approved, and is ended', async ({ page, app }) => {
  await app.start(CUSTOMER);
  await openGoldTab(page);
  await expect(page.getByText('You have 1 active SIP')).toBeVisible();

  for (const [choice, result] of [
    ['Cancel', 'Your SIP could not be set up.'],
    ['Approve', 'Your SIP has been set up.'],
  ] as const) {
    await button(page, 'Start a new SIP').click();
    await page.getByLabel('SIP Amount').fill('150');
    await button(page, 'Next').click();
    await button(page, 'Pay & set up auto-debit').click();
    await page.frameLocator('iframe').getByText(choice, { exact: true }).click();
    await expect(page.getByText(result)).toBeVisible();
    await button(page, 'Got it').click();
  }

  await expect(page.getByText('You have 2 active SIPs')).toBeVisible();
  await page.getByText('Daily · ₹150').click();
  await button(page, 'End SIP').click();
  await page.getByRole('dialog').getByText('End SIP', { exact: true }).click();
  await expect(page.getByText('Your daily SIP has been stopped')).toBeVisible();
  await button(page, 'Got it').click();
  await expect(page.getByText('You have 1 active SIP')).toBeVisible();
  await expect(
    page.getByText(/^Your Daily SIP of ₹150, started on .*, has been cancelled\.$/),
  ).toBeVisible();
});
