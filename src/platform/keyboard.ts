// biome-ignore lint/style/noRestrictedImports: for its state
import { TextInput } from 'react-native';
import { KeyboardEvents } from 'react-native-keyboard-controller';

/** Reports the height of the keyboard above the bottom of the window, and 0 once it is closed. */
export function onKeyboardHeight(listener: (height: number) => void): void {
  KeyboardEvents.addListener('keyboardDidShow', ({ height }) => listener(height));
  KeyboardEvents.addListener('keyboardDidHide', () => listener(0));
}

/** Where the focused field is, in points from the window's corner. */
export const focusedField = (): { top: number; bottom: number } | undefined =>
  TextInput.State.currentlyFocusedInput()?.getBoundingClientRect();
