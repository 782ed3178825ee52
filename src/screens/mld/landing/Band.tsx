/*
 * Provides the padded, coloured strip that the landing sections are built from, with its centred
 * heading as a separate component for sections that need more than one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title?: string;
  background?: string;
  children?: ReactNode;
}

/** A full-width section of the landing page. */
export function Band({ title, background = legacyColors.background, children }: Props) {
  // The test is against undefined, so a band without a title gets no heading element, and the gap
  // applies between its children alone.
  return (
    <View style={[styles.band, { backgroundColor: background }]}>
      {title !== undefined && <BandTitle title={title} />}
      {children}
    </View>
  );
}

export function BandTitle({ title }: { title: string }) {
  return (
    <Text role="heading" defaultStyle={TextStyles.Compact.Bold.L} style={styles.title}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  band: { gap: Space.S7, paddingVertical: Space.S9, paddingHorizontal: Space.S7 },
  title: { color: legacyColors.secondary, textAlign: 'center' },
});
