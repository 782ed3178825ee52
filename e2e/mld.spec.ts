import { expect, test } from './app';
import { button, INVESTOR, openOffer, orderAndSign, pay } from './offers';

test('a debenture is explained, estimated and bought, and its page shows the order', async ({
  page,
  app,
}) => {
  await app.start(INVESTOR);
  await openOffer(page, 'Balanced MLD Series II');

  await button(page, 'Learn About MLDs').click();
  await expect(page.getByText('Current Offerings')).toBeVisible();
  await button(page, 'Estimate Your Returns').click();
  const slider = page.getByRole('slider', { name: 'Nifty Returns' });
  await slider.press('Home');
  await expect(page.getByText('₹ 1,14,000')).toBeVisible();
  await slider.hover({ position: { x: 10, y: 10 } });
  await page.mouse.down();
  await page.mouse.move(380, (await slider.boundingBox())?.y ?? 0, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('₹ 1,30,000')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'View Details').click();

  await button(page, 'More units').click();
  await orderAndSign(page);
  await pay(page, 'Net Banking');
  await expect(page.getByText('Your order has been placed successfully!')).toBeVisible();
  await button(page, 'OK').click();

  await expect(page.getByText(/Your order is placed successfully/)).toBeVisible();
  await button(page, /Click here to view details/).click();
  await expect(page.getByText('Payment received')).toBeInViewport();
  await expect(page.getByText('Transaction Id')).toHaveCount(1);
});
