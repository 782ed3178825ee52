/*
 * Renders underlined text that screen readers announce as a link.
 */
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/theme/typography';

interface Props extends TextProps {
  onPress?(): void;
}

/** An underlined link within a text. */
export function LinkText({ style, ...props }: Props) {
  // A `role` among the props wins, and so does a `textDecorationLine` in `style`.
  return <Text role="link" {...props} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
