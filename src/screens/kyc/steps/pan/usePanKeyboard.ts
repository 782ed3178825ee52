import { useEffect, useState } from 'react';
import { Keyboard, type TextInputSelectionChangeEvent } from 'react-native';
import { PAN_LENGTH } from './panForm';

const SWITCH_DELAY_MS = 100;
const DISMISS_DELAY_MS = 1500;

/**
 * Props for a PAN field: they bring up the number pad where the four digits go, and dismiss the
 * keyboard once the PAN has been typed in full.
 */
export function usePanKeyboard(onChangeText: (pan: string) => void) {
  const [isFullyTyped, setIsFullyTyped] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  const [cursor, setCursor] = useState(0);
  const [isNumeric, setIsNumeric] = useState(false);

  const isAtDigits = hasFocus && cursor >= 5 && cursor <= 8;
  useEffect(() => {
    const timer = setTimeout(() => setIsNumeric(isAtDigits), SWITCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAtDigits]);

  useEffect(() => {
    if (!isFullyTyped) return;
    const timer = setTimeout(() => Keyboard.dismiss(), DISMISS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isFullyTyped]);

  return {
    keyboardType: isNumeric ? 'number-pad' : 'default',
    // iOS swaps an open keyboard only when its toolbar changes, and this gives the number pad one.
    returnKeyType: 'done',
    onFocus: () => setHasFocus(true),
    onBlur() {
      setHasFocus(false);
      setIsFullyTyped(false); // the keyboard may now belong to another field
    },
    onChangeText(pan: string) {
      setIsFullyTyped(pan.length === PAN_LENGTH);
      onChangeText(pan);
    },
    onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) =>
      setCursor(nativeEvent.selection.start),
  } as const;
}
