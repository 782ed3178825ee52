/*
 * Shows a spinner beside a line of text and passes the same text to `useAnnouncement`. The spinner
 * is hidden from assistive technology, as the text already says what is going on.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/** What is being done with the user's payment. */
export function ProgressLine({ text }: { text: string }) {
  useAnnouncement(text);
  return (
    <View role="status" style={styles.line}>
      <ActivityIndicator aria-hidden size="small" />
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.S5 },
});
