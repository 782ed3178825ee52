/** Browsers keep the page above the keyboard. */
export function onKeyboardHeight(_listener: (height: number) => void): void {}

export const focusedField = () => undefined;
