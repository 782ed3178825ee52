const MARKUP = /<[^>]+>/g;

/** Strips HTML tags and "|" separators from an answer sent by the server. */
export const answerText = (answer = ''): string =>
  answer.replace(MARKUP, '').trim().replaceAll('|', '');
