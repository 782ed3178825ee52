import { StyleSheet, type TextProps } from 'react-native';
import { Text } from '@/theme/typography';

interface Props extends TextProps {
  defaultStyle?: TextProps['style'];
  onPress?(): void;
}

/** An underlined link within a text. */
export function LinkText({ style, ...props }: Props) {
  return <Text role="link" {...props} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
