/** The entries of an asset's `whyInvest`, without markup. Empty text gives one empty entry. */
export const reasonsOf = (whyInvest = ''): string[] =>
  whyInvest
    .replace(/<[^>]*>/g, '')
    .trim()
    .split('|');
