export const LENGTH = 4;

/**
 * What becomes of a code when box `index` receives a text, and which box is next. The digits of a
 * code leave no gap; an empty text takes the box's own digit away.
 */
export function editCode(
  code: string,
  index: number,
  text: string,
  wasCaretAtStart = false,
): { code: string; focus: number } {
  const received = text.replace(/\D/g, '');
  if (received === '') return { code: code.slice(0, index) + code.slice(index + 1), focus: index };

  const typed = withoutOldDigit(received, code[index], wasCaretAtStart);
  // A whole code, pasted or filled in by the system, replaces what was typed, whichever box gets it.
  if (typed.length >= LENGTH) return { code: typed.slice(0, LENGTH), focus: LENGTH - 1 };
  const edited = code.slice(0, index) + typed + code.slice(index + typed.length);
  return { code: edited.slice(0, LENGTH), focus: Math.min(index + typed.length, LENGTH - 1) };
}

/** Unless it was selected, a box's digit is still in its text, before or after the new input. */
function withoutOldDigit(
  text: string,
  oldDigit: string | undefined,
  wasCaretAtStart: boolean,
): string {
  if (!oldDigit || text.length === 1 || text.length === LENGTH) return text;
  if (wasCaretAtStart && text.endsWith(oldDigit)) return text.slice(0, -1);
  if (text.startsWith(oldDigit)) return text.slice(1);
  return text.endsWith(oldDigit) ? text.slice(0, -1) : text;
}
