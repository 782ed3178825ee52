import { withoutPersonalData } from '@/utils/withoutPersonalData';
import { crashlytics } from './sdk/crashlytics';

const noted = new Set<string>();

/**
 * Reports a host's word that the app has no rule for, once in each run: it is then listed with the errors at
 * Crashlytics. `topic` is what the word is about.
 */
export function noteUnknownWord(topic: string, word: string): void {
  const text = withoutPersonalData(`${topic}: ${word}`);
  if (noted.has(text)) return;
  noted.add(text);
  crashlytics.recordError(Object.assign(new Error(text), { name: 'UnknownWord' })).catch(() => {});
}
