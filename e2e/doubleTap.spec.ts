import { expect, test } from './app';

test('the second tap on "back" does nothing, while a new page scrolls at once', async ({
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
  await back.click({ trial: true }); // waits until the page takes taps
  const box = await back.boundingBox();
  const tapBack = () => page.mouse.click((box?.x ?? 0) + 10, (box?.y ?? 0) + 10);
  await page.clock.pauseAt(Date.now() + 1000);
  await tapBack();
  await page.clock.runFor(200);
  await expect(page.getByRole('tab', { name: 'More', selected: true })).toBeVisible();
  await tapBack();
  await page.clock.resume();
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});
