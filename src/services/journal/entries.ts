import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { createEmitter } from '@/utils/createEmitter';
import { logError } from '@/utils/logError';

/** A sign-out leaves this key in the storage. */
export const JOURNAL_KEY = 'journal';

export interface Entry {
  id: string;
  /** Who began it, even if its end comes after a sign-out. */
  userId?: string;
  startedAt: number;
}

export interface StoredEntry extends Entry {
  kind: string;
  expiresAt: number;
  /** What has become known of it, and when. */
  facts?: readonly { at: number }[];
}

type Restart = (entry: StoredEntry) => StoredEntry | undefined;

/** By kind, what the end of the app makes of an entry. */
const restarts = new Map<string, Restart>();
export const registerKind = (kind: string, restart: Restart) => void restarts.set(kind, restart);

// Of every user: an expired session may be the very reason why something has been left unfinished.
let entries: readonly StoredEntry[] = [];
/** They are stored again with the others, for a later version. */
let unreadable: readonly StoredEntry[] = [];
/** Whether `entries` has what is stored. A phone that can't use its key yet reads that later. */
let isRestored = false;
let restoring: Promise<void> | undefined;
const changes = createEmitter<void>();

export const onJournalChange = changes.subscribe;

/** Times to come were noted before the phone's clock was set back. They would count as new until then. */
function withoutFuture(entry: StoredEntry, now: number): StoredEntry {
  const { startedAt, facts = [] } = entry;
  if (Math.max(startedAt, ...facts.map(({ at }) => at)) <= now) return entry;
  const past = facts.map((fact) => ({ ...fact, at: Math.min(fact.at, now) }));
  return { ...entry, startedAt: Math.min(startedAt, now), ...(entry.facts && { facts: past }) };
}

export function readEntries(): readonly StoredEntry[] {
  const now = Date.now();
  const corrected = entries.map((entry) => withoutFuture(entry, now));
  if (corrected.some((entry, index) => entry !== entries[index])) entries = corrected;
  return entries;
}

export const currentUserId = () => store.getState().session.session?.userId;

/** An entry that this version of the app can't read stays as it is, and takes no other with it. */
function restartEntry(entry: StoredEntry): StoredEntry | undefined {
  try {
    const restart = restarts.get(entry.kind);
    return restart ? restart(entry) : entry;
  } catch (error) {
    logError('Reading an entry of the journal (Error):', error);
    unreadable = [...unreadable, entry];
    return undefined;
  }
}

async function restore(): Promise<void> {
  try {
    const text = await storage.getItem(JOURNAL_KEY);
    const isUnreadable = text === null && (await storage.getAllKeys()).includes(JOURNAL_KEY);
    if (isUnreadable || isRestored) return;
    isRestored = true;
    const stored: StoredEntry[] = JSON.parse(text ?? '[]');
    const restarted = stored.flatMap((entry) => restartEntry(entry) ?? []);
    entries = [...restarted, ...entries];
    if (restarted.length > 0) changes.emit();
  } catch (error) {
    logError('Reading the journal (Error):', error);
  }
}

/** Resolves once the entries from before the start are known, if they can be read. Never rejects. */
export async function whenJournalRestored(): Promise<void> {
  if (isRestored) return;
  restoring ??= restore().finally(() => {
    restoring = undefined;
  });
  await restoring;
}

/** Expired entries are kept for this long: a clock that is ahead must not delete what is under way. */
const GRACE_MS = 30 * 24 * 60 * 60 * 1000;

async function save(): Promise<boolean> {
  await whenJournalRestored(); // or the first write would overwrite them
  const isKept = ({ expiresAt }: StoredEntry) => Date.now() < expiresAt + GRACE_MS;
  entries = entries.filter(isKept);
  unreadable = unreadable.filter(isKept);
  const all = [...unreadable, ...entries];
  try {
    if (all.length > 0) {
      await storage.setItem(JOURNAL_KEY, JSON.stringify(all));
      isRestored = true;
    } else if (isRestored) await storage.removeItem(JOURNAL_KEY);
    return true;
  } catch (error) {
    logError('Writing the journal (Error):', error);
    return false;
  }
}

/**
 * Adds, changes or removes an entry. Resolves with whether the phone has stored that; until the app
 * ends it holds in any case. Never rejects.
 */
export function writeEntry(id: string, entry: StoredEntry | undefined): Promise<boolean> {
  const isNew = !entries.some((other) => other.id === id);
  if (isNew && entry) entries = [...entries, entry];
  else entries = entries.flatMap((other) => (other.id === id ? (entry ?? []) : other));
  changes.emit();
  return save();
}

/** For a user whose account is deleted. */
export async function forgetEntries(userId: string | undefined): Promise<void> {
  await whenJournalRestored();
  const isOthers = (entry: StoredEntry) => entry.userId !== userId;
  entries = entries.filter(isOthers);
  unreadable = unreadable.filter(isOthers);
  changes.emit();
  await save();
}

export const ageOf = ({ startedAt }: Pick<Entry, 'startedAt'>): number => Date.now() - startedAt;
