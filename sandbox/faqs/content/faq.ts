/** Section title, then question, then answer. */
export type Faq = Record<string, Record<string, string>>;

/** Joins lines with "|", which most FAQ screens split an answer on. */
export const lines = (...parts: string[]): string => parts.join('\n|');
