const MARKUP = /<[^>]+>/g;

/** An answer as the server sends it, without its markup and the signs between its parts. */
export const answerText = (answer = ''): string =>
  answer.replace(MARKUP, '').trim().replaceAll('|', '');
