/*
 * Runs `splashContent` for known destinations and origins, an unlisted origin and an empty switch.
 */
import { splashContent } from './platformSwitch';

test.each([
  [{ appMode: 'fd' }, 'Moving to\nFixed Deposit platform', 'Fixed Deposits are regulated by RBI'],
  [
    { appMode: 'bonds', activeTab: 'unlistedEquities' },
    'Moving to\nUnlisted Equities platform',
    'Corporate Bonds are regulated by SEBI',
  ],
  [{ appMode: 'home', lastSubTab: 'bonds' }, 'Redirecting to Home', 'from Bonds platform'],
  [{ appMode: 'home', lastSubTab: 'portfolio' }, 'Redirecting to Home', 'from Portfolio'],
  [{ appMode: 'home', lastSubTab: 'more' }, 'Redirecting to Home', ''],
  [{}, undefined, undefined],
])('%j is announced as %j, %j', (move, title, line) => {
  // Joining the segments compares the words as they are read, not which are bold. An unlisted
  // origin joins to an empty string, while an empty switch gives undefined for both.
  const announcement = splashContent(move);
  expect(announcement?.title.join('')).toBe(title);
  expect(announcement?.line.join('')).toBe(line);
});
