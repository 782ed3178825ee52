/*
 * Compares the visible labels as one joined string, so a test fails on a wrong order as well as on
 * a missing or extra tab.
 */
import { tabsFor } from './tabs';

const labels = (...args: Parameters<typeof tabsFor>) =>
  tabsFor(...args)
    .map(({ label }) => label)
    .join();

test.each([
  ['', 'Home,Shares,Portfolio,More'],
  ['bonds', 'Home,FD,Bonds,Portfolio,More'],
  ['fd', 'Home,Shares,FD,Portfolio,More'],
  ['generic', 'Home,Shares,Gold,Portfolio,More'],
  ['stocks', 'Home,Shares,Gold,Portfolio,More'],
  ['bullion', 'Home,Shares,Gold,Portfolio,More'],
])('user type "%s" sees %s', (userType, expected) => {
  expect(labels(userType, {})).toBe(expected);
});

// The `fd` user type stays fixed, so the access alone decides: both `cugMode` and `onboarding` are
// needed for US Stocks to appear.
test.each([
  [{ cugMode: true, allowed: ['onboarding'] }, 'Home,Shares,US Stocks,FD,Portfolio,More'],
  [{ cugMode: true, allowed: ['trading'] }, 'Home,Shares,FD,Portfolio,More'],
  [{ cugMode: false, allowed: ['onboarding'] }, 'Home,Shares,FD,Portfolio,More'],
])('US stocks are for invited users: %j', (internationalequities, expected) => {
  expect(labels('fd', { internationalequities })).toBe(expected);
});
