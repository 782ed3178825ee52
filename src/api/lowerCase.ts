import { type Schema, text } from '@/utils/schema';

/** For a word that is compared, and that hosts write in any letter case. */
export const lowerCase: Schema<string> = (value) => text(value)?.toLowerCase();
