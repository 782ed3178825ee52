/** Answers by question, under the titles of their sections. */
export type Faq = Record<string, Record<string, string>>;

/** Each on a line of its own: most pages cut an answer at "|" and join the parts again. */
export const lines = (...parts: string[]): string => parts.join('\n|');
