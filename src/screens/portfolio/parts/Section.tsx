import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/** A titled part of a chip's page. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Title.S}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Space.S7 } });
