export const LENGTH = 4;

/**
 * What becomes of a code when box `index` receives a text, and which box is next. The digits of a
 * code leave no gap; an empty text takes the box's own digit away.
 */
export function editCode(
  code: string,
  index: number,
  text: string,
): { code: string; focus: number } {
  const received = text.replace(/\D/g, '');
  if (received === '') return { code: code.slice(0, index) + code.slice(index + 1), focus: index };

  // A digit typed beside the box's own replaces it. A whole code comes by autofill or pasting.
  const isBeside = received.length > 1 && received.length !== LENGTH;
  const typed = isBeside ? received.replace(code[index] ?? '', '') : received;
  const edited = code.slice(0, index) + typed + code.slice(index + typed.length);
  return { code: edited.slice(0, LENGTH), focus: Math.min(index + typed.length, LENGTH - 1) };
}
