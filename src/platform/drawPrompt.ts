import { Alert } from 'react-native';
import type { SystemPrompt } from './systemPrompt';

/** Returns what takes the prompt away again; a phone's own dialog goes by itself. */
export function drawPrompt(
  { title, message, choices }: SystemPrompt,
  answer: (choice: string | undefined) => void,
): () => void {
  const buttons = choices.map((text) => ({ text, onPress: () => answer(text) }));
  Alert.alert(title, message, buttons, { cancelable: true, onDismiss: () => answer(undefined) });
  return () => {};
}
