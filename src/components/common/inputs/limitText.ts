/**
 * Cuts masked text to `maxLength`. A character typed into a full field is refused wherever the
 * caret is: cutting would silently drop the last one instead.
 */
export function limitText(
  text: string,
  previous = '',
  maxLength = Number.POSITIVE_INFINITY,
): string {
  const isOneMore = previous.length === maxLength && text.length === maxLength + 1;
  const isTyped =
    isOneMore && [...text].some((_, at) => text.slice(0, at) + text.slice(at + 1) === previous);
  return isTyped ? previous : text.slice(0, maxLength);
}
