import {
  currentUserId,
  type Entry,
  onJournalChange,
  readEntries,
  type StoredEntry,
  writeEntry,
} from './journal/entries';

export { DAY_MS } from './journal/createJournal';
export { currentUserId, type Entry, whenJournalRestored } from './journal/entries';

let count = 0;

export function createJournal<Data extends object>(kind: string, maxAgeMs = 24 * 60 * 60_000) {
  type Own = Data & Entry;
  const list = () =>
    readEntries().filter(
      (entry): entry is StoredEntry & Own =>
        entry.kind === kind && entry.userId === currentUserId() && Date.now() < entry.expiresAt,
    );
  return {
    list: list as () => Own[],
    async add(data: Data): Promise<Own> {
      const startedAt = Date.now();
      const id = `${startedAt}.${++count}`;
      const expiresAt = startedAt + maxAgeMs;
      const entry = { ...data, id, kind, userId: currentUserId(), startedAt, expiresAt };
      await writeEntry(id, entry);
      return entry;
    },
    async update(id: string, change: Partial<Data>): Promise<void> {
      const entry = readEntries().find((each) => each.id === id);
      if (entry) await writeEntry(id, { ...entry, ...change });
    },
    async remove(id: string): Promise<void> {
      await writeEntry(id, undefined);
    },
    has: (id: string): boolean => list().some((entry) => entry.id === id),
    onChange: onJournalChange,
  };
}
