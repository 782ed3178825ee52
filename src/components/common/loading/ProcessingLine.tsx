/*
 * Shows a fixed message beside a small spinner and hands the same message to `useAnnouncement`.
 * The spinner is hidden from screen readers, since the text already says what is going on.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * Shared by the visible line and the announcement, so the two can't differ.
 */
const TEXT = 'Processing your request...';

export function ProcessingLine() {
  useAnnouncement(TEXT);
  return (
    <View role="status" style={styles.line}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.text}>
        {TEXT}
      </Text>
      <ActivityIndicator aria-hidden size="small" color={legacyColors.secondary} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S5,
    padding: Space.S7,
    backgroundColor: legacyColors.background,
  },
  text: { color: legacyColors.secondary },
});
