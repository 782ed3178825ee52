import { expect, test } from './app';

test('a long list of uneven rows scrolls to a section and back up without jumping', async ({
  page,
}) => {
  await page.goto('/components#Lists');
  const scroller = page.getByTestId('long-page');
  const holdings = scroller.getByText(/^Holding \d+$/);
  await expect(holdings.first()).toBeVisible();
  expect(await holdings.count()).toBeLessThan(30);

  await page.getByRole('button', { name: 'Go to orders' }).click();
  await expect(scroller.getByText('Holding 200')).toBeAttached();
  expect(await holdings.count()).toBeLessThan(60);
  const heading = await scroller.getByText('Orders', { exact: true }).boundingBox();
  expect(heading?.y).toBeCloseTo((await scroller.boundingBox())?.y ?? Number.NaN, -1);

  // Rows appear above the viewport all the way up; the visible ones must move only by the step.
  const largestJump = await scroller.evaluate(async (element) => {
    const STEP = 150;
    let largest = 0;
    while (element.scrollTop >= STEP) {
      const { left, top } = element.getBoundingClientRect();
      const row = [0, 10]
        .map((y) => document.elementFromPoint(left + 30, top + 100 + y))
        .find((hit) => hit && hit.clientHeight < 100);
      if (!row) throw new Error(`No row at offset ${element.scrollTop}`);
      const before = row.getBoundingClientRect().top;
      element.scrollTop -= STEP;
      for (let frame = 0; frame < 4; frame++) await new Promise(requestAnimationFrame);
      largest = Math.max(largest, Math.abs(row.getBoundingClientRect().top - before - STEP));
    }
    return largest;
  });
  expect(largestJump).toBeLessThan(2);
  await expect(scroller.getByText('Holding 1', { exact: true })).toBeInViewport();
  expect(await holdings.count()).toBeLessThan(60);

  await page.getByRole('button', { name: 'Even only' }).click();
  await scroller.evaluate((element) => {
    element.scrollTop = element.scrollHeight;
  });
  await expect(scroller.getByText('Order 200')).toBeInViewport();
});
