/** In browsers, screen readers speak whatever appears with `role="alert"` or `aria-live`. */
export function announce(_text: string): void {}
