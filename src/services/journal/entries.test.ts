/*
 * Proves that a start which can't read the stored journal loses none of it: the next writes
 * restore it first, then save everything together.
 */
import { storage } from '@/platform/storage';
import { JOURNAL_KEY, readEntries, whenJournalRestored, writeEntry } from './entries';

const entry = (id: string) => ({ id, kind: 'order', startedAt: 0, expiresAt: Date.now() });
const ids = () => readEntries().map(({ id }) => id);

test('entries that the phone could not read at the start are not overwritten', async () => {
  await storage.setItem(JOURNAL_KEY, JSON.stringify([entry('old')]));
  // The key is still listed while its value reads as null once, so this restore ends without
  // counting as done.
  jest.spyOn(storage, 'getItem').mockResolvedValueOnce(null);
  await whenJournalRestored();
  expect(ids()).toEqual([]);

  await Promise.all([writeEntry('new', entry('new')), writeEntry('newer', entry('newer'))]);
  expect(ids()).toEqual(['old', 'new', 'newer']);
  await writeEntry('new', undefined);
  expect(JSON.parse((await storage.getItem(JOURNAL_KEY)) ?? '')).toMatchObject([
    { id: 'old' },
    { id: 'newer' },
  ]);
});
