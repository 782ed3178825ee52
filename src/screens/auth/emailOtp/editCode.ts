import { digitsOnly } from '@/utils/masks';

export const CODE_LENGTH = 4;

/**
 * Applies the text of box `index` to the code and returns the box to focus next. Digits never leave
 * a gap; empty text deletes that box's digit.
 */
export function editCode(
  code: string,
  index: number,
  text: string,
  wasCaretAtStart = false,
): { code: string; focus: number } {
  const received = digitsOnly(text);
  if (received === '') return { code: code.slice(0, index) + code.slice(index + 1), focus: index };

  const typed = withoutOldDigit(received, code[index], wasCaretAtStart);
  // A full code (paste or autofill) replaces everything, whichever box receives it.
  if (typed.length >= CODE_LENGTH)
    return { code: typed.slice(0, CODE_LENGTH), focus: CODE_LENGTH - 1 };
  const edited = code.slice(0, index) + typed + code.slice(index + typed.length);
  return {
    code: edited.slice(0, CODE_LENGTH),
    focus: Math.min(index + typed.length, CODE_LENGTH - 1),
  };
}

/** Unless it was selected, a box's digit is still in its text, before or after the new input. */
function withoutOldDigit(
  text: string,
  oldDigit: string | undefined,
  wasCaretAtStart: boolean,
): string {
  if (!oldDigit || text.length === 1 || text.length === CODE_LENGTH) return text;
  if (wasCaretAtStart && text.endsWith(oldDigit)) return text.slice(0, -1);
  if (text.startsWith(oldDigit)) return text.slice(1);
  return text.endsWith(oldDigit) ? text.slice(0, -1) : text;
}
