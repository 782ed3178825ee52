import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { createEmitter } from '@/utils/createEmitter';
import { logError } from '@/utils/logError';

/** A sign-out leaves this key in the storage. */
export const JOURNAL_KEY = 'journal';

export const DAY_MS = 24 * 60 * 60 * 1000;

export interface Entry {
  id: string;
  /** Who took the step, even if its result arrives after a sign-out. */
  userId?: string;
  startedAt: number;
}

interface StoredEntry extends Entry {
  kind: string;
  expiresAt: number;
}

// Of every user: an expired session may be the very reason why a step has been left unfinished.
let entries: readonly StoredEntry[] = [];
let restoring: Promise<void> | undefined;
let count = 0;
const changes = createEmitter<void>();

export const currentUserId = () => store.getState().session.session?.userId;

async function restore(): Promise<void> {
  try {
    const stored: StoredEntry[] = JSON.parse((await storage.getItem(JOURNAL_KEY)) ?? '[]');
    entries = [...stored, ...entries];
    if (stored.length > 0) changes.emit();
  } catch (error) {
    logError('Reading the journal (Error):', error);
  }
}

/** Resolves once the entries from before the start are known. Never rejects. */
export function whenJournalRestored(): Promise<void> {
  restoring ??= restore();
  return restoring;
}

async function write(next: readonly StoredEntry[]): Promise<void> {
  entries = next;
  changes.emit();
  await whenJournalRestored(); // or the first write would overwrite them
  entries = entries.filter(({ expiresAt }) => Date.now() < expiresAt);
  const saving =
    entries.length > 0
      ? storage.setItem(JOURNAL_KEY, JSON.stringify(entries))
      : storage.removeItem(JOURNAL_KEY);
  await saving.catch((error) => logError('Writing the journal (Error):', error));
}

/**
 * Keeps what moves money from before it starts until its result is known: a phone may end the app
 * at any moment, above all while another app takes the payment. An entry outlasts a restart and a
 * sign-out, and is shown to its own user only. No operation rejects.
 */
export function createJournal<Data extends object>(kind: string, maxAgeMs = DAY_MS) {
  type Own = Data & Entry;

  const list = () =>
    entries.filter(
      (entry): entry is StoredEntry & Own =>
        entry.kind === kind && entry.userId === currentUserId() && Date.now() < entry.expiresAt,
    );

  return {
    /** The signed-in user's entries. Each stays the same object until it is updated. */
    list: list as () => Own[],

    /** Resolves with the entry once it is stored. Wait for that before the step begins. */
    async add(data: Data): Promise<Own> {
      const startedAt = Date.now();
      const id = `${startedAt}.${++count}`;
      const expiresAt = startedAt + maxAgeMs;
      const entry = { ...data, id, kind, userId: currentUserId(), startedAt, expiresAt };
      await write([...entries, entry]);
      return entry;
    },

    /** Also works for an entry whose user has signed out since. */
    update: (id: string, change: Partial<Data>): Promise<void> =>
      write(entries.map((entry) => (entry.id === id ? { ...entry, ...change } : entry))),

    remove: (id: string): Promise<void> => write(entries.filter((entry) => entry.id !== id)),

    /** Whether the entry has neither been removed nor expired. */
    has: (id: string): boolean => list().some((entry) => entry.id === id),

    /** Called after every change of the journal. */
    onChange: changes.subscribe,
  };
}
