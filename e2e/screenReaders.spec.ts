import { expect, test } from './app';

const NAMELESS = /^\s*- (button|link|checkbox|radio|tab|textbox|slider|heading|img)( \[\S+\])*:?$/m;

test('screen readers find a name for every heading, picture and control', async ({ app, page }) => {
  const checkNames = async (content: string) => {
    const read = () => page.locator('body').ariaSnapshot();
    await expect.poll(read).toContain(content);
    expect(await read()).not.toMatch(NAMELESS);
  };
  await app.start('9000000003');
  await checkNames('Kelvara Commodity Exchange'); // cut off in its tile
  await app.device('openScreen', 'MldLandingScreen'); // its header has no title
  await checkNames('What are MLDs?');
});

test('an alert gives the focus back to what has opened it', async ({ app, page }) => {
  await app.start('9000000003');
  await page.getByRole('tab', { name: 'More' }).click();
  const logout = page.getByRole('button', { name: 'Logout' });
  await logout.press('Enter');
  await page.getByRole('button', { name: 'Cancel' }).click(); // waits until it can have been read
  await expect(logout).toBeFocused();
});
