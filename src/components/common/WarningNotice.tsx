import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { joinLastWords } from '@/utils/text';

interface Props {
  title: string;
  text: string;
  /** Shown below the text, such as a button. */
  children?: ReactNode;
}

/** What the user has to know before going on. */
export function WarningNotice({ title, text, children }: Props) {
  const { theme } = useTheme();
  useAnnouncement(`${title}\n${text}`);
  return (
    <View
      role="alert"
      style={[styles.notice, { backgroundColor: Color.Fill.validation['warning-dim'][theme] }]}
    >
      <Text defaultStyle={TextStyles.Compact.Semibold.M}>{joinLastWords(title)}</Text>
      <Text defaultStyle={TextStyles.Compact.Regular.S}>{text}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: Space.S5, padding: Space.S6, borderRadius: Radius.L },
});
