import { StyleSheet } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { TextComponent } from '@/theme/TextComponent';

interface Props {
  color: 'green' | 'red';
  /** Nothing is shown for an empty text. */
  text: string | undefined;
}

/** A small line under a field. */
export function Note({ color, text }: Props) {
  useAnnouncement(text);
  if (!text) return null;
  return (
    <TextComponent role="alert" aria-live="polite" style={[styles.note, { color }]}>
      {text}
    </TextComponent>
  );
}

const styles = StyleSheet.create({ note: { fontSize: 12 } });
