import { StyleSheet } from 'react-native';
import { TextComponent } from '@/theme/TextComponent';

interface Props {
  color: 'green' | 'red';
  /** Nothing is shown for an empty text. */
  text: string | undefined;
}

/** A small line under a field. */
export const Note = ({ color, text }: Props) =>
  text ? <TextComponent style={[styles.note, { color }]}>{text}</TextComponent> : null;

const styles = StyleSheet.create({ note: { fontSize: 12 } });
