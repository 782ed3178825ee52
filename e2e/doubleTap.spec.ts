import type { Locator, Page } from '@playwright/test';
import { expect, pauseClock, test } from './app';

/** Taps without waiting until the page takes taps. Returns a function that taps the same place again. */
async function tap(page: Page, control: Locator): Promise<() => Promise<void>> {
  const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
  const tapAgain = () => page.mouse.click(x + width / 2, y + height / 2);
  await tapAgain();
  return tapAgain;
}

/** Stops the page's clock once it takes taps, as a busy machine may need longer than a double tap. */
async function stopClock(page: Page, control: Locator): Promise<void> {
  await control.click({ trial: true });
  await pauseClock(page);
}

// Installed only later, it would begin in 1970.
test.beforeEach(({ page }) => page.clock.install());

test('the second tap on "back" does nothing on home, while a new page scrolls at once', async ({
  page,
  app,
}) => {
  await app.start('9000000003');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('General FAQs').click();
  const question = page.getByRole('button', { name: /\?/ }).first();
  const { x = 0, y = 0 } = (await question.boundingBox()) ?? {};
  await page.mouse.move(x + 20, y + 10);
  await page.mouse.wheel(0, 300);
  await expect.poll(async () => (await question.boundingBox())?.y).toBeLessThan(y);

  const back = page.getByRole('button', { name: /back/i });
  await stopClock(page, back);
  const tapAgain = await tap(page, back);
  await page.clock.runFor(200);
  await expect(page.getByRole('tab', { name: 'More', selected: true })).toBeVisible();
  await tapAgain();
  await page.clock.resume();
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});

test('"back" twice leaves two pages', async ({ page, app }) => {
  await app.start('9000000003');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('General FAQs').click();
  await app.device('openScreen', 'TransactionsScreen');
  const back = page.getByRole('button', { name: 'Go back' });
  await stopClock(page, back);
  const tapAgain = await tap(page, back);
  await page.clock.runFor(200);
  await expect(page.getByRole('heading', { name: 'General FAQs' })).toBeVisible();
  await tapAgain();
  await page.clock.resume();
  await expect(page.getByRole('tab', { name: 'More', selected: true })).toBeVisible();
});

test("the portfolio's chips take one tap after the other, but no second tap for a chip that has moved there", async ({
  page,
  app,
}) => {
  await app.start('9000000003');
  await page.getByRole('tab', { name: 'Portfolio' }).click();
  const chip = (name: string) =>
    page.getByRole('tablist', { name: 'Products' }).getByRole('tab', { name });
  const isSelected = (name: string) => expect(chip(name)).toHaveAttribute('aria-selected', 'true');
  await stopClock(page, chip('Overall'));
  await tap(page, chip('FDs'));
  await isSelected('FDs');
  const { x = 0, width = 0 } = (await chip('Gold').boundingBox()) ?? {};
  const tapAgain = await tap(page, chip('Gold'));
  await isSelected('Gold');
  await expect.poll(async () => (await chip('Bonds').boundingBox())?.x).toBeLessThan(x + width / 2);
  await tapAgain();
  await page.clock.resume();
  await isSelected('Gold');
});

test('the second tap of a slow double tap does nothing behind a sheet that the first has closed', async ({
  page,
}) => {
  await page.goto('/components#Sheets');
  const opener = page.getByRole('button', { name: 'Employment', exact: true });
  await opener.click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await stopClock(page, sheet.getByRole('button', { name: 'Close' }));
  const tapAgain = await tap(page, opener); // lands on the backdrop
  await page.clock.runFor(480);
  await tapAgain();
  await page.clock.runFor(400);
  await expect(sheet).toBeHidden();
});

test("the second tap on a partner's last button does nothing in the app", async ({ page, app }) => {
  await app.start('9000000009');
  await page.getByRole('tab', { name: 'FD', exact: true }).click();
  await page.getByRole('button', { name: /Uttarkashi/ }).click();
  const leave = page.getByRole('button', { name: 'Back to the app' });
  await stopClock(page, leave);
  const tapAgain = await tap(page, leave);
  await page.clock.runFor(250);
  await tapAgain();
  await page.clock.resume();
  await expect(page.getByRole('tab', { name: 'FD', exact: true, selected: true })).toBeVisible();
});

test('what is pressed elsewhere on the screen is meant', async ({ page, app }) => {
  await app.start('9000000003');
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const isSelected = (name: string) => expect(tab(name)).toHaveAttribute('aria-selected', 'true');
  const press = async (first: Locator, second: Locator) => {
    await first.click({ trial: true });
    await tap(page, first);
    await second.waitFor();
    await page.waitForTimeout(250);
    await tap(page, second);
  };

  await tab('More').click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await press(page.getByRole('button', { name: 'Cancel' }), tab('Home'));
  await isSelected('Home');

  await tab('More').click();
  await page.getByText('General FAQs').click();
  await press(page.getByRole('button', { name: 'Go back' }), tab('Home'));
  await isSelected('Home');

  await tab('Portfolio').click();
  await tab('Shares').last().hover();
  await page.mouse.wheel(0, 10);
  const chips = page.getByRole('tablist', { name: 'Products' });
  const chip = (name: string) => chips.getByRole('tab', { name });
  await press(chip('Shares'), chip('FDs'));
  await expect(chip('FDs')).toHaveAttribute('aria-selected', 'true');
});
