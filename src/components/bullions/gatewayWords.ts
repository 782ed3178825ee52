/** The gateway has more words than it documents, and the partner passes them on. */
const REFUSED = /fail|cancel|reject|declin|expire|drop|error|void|terminat|revoke|not_attempted/i;
const UNFINISHED = /pend|init|await|process(?!ed)|progress|created/i;

/** Whether a payment or a mandate has come to nothing. A word that we don't know is no refusal. */
export const isRefusedStatus = (word: string): boolean => REFUSED.test(word);

/** Whether it is still under way. */
export const isUnfinishedStatus = (word: string): boolean => UNFINISHED.test(word);
