import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface Props {
  /** Where there is less room than this, the table scrolls sideways. */
  minWidth: number;
  maxHeight?: number;
  children: ReactNode;
}

export function TableScroll({ minWidth, maxHeight, children }: Props) {
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={[styles.box, { maxHeight }]}
    >
      <ScrollView
        horizontal
        scrollsToTop={false}
        persistentScrollbar
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={[styles.content, { width: minWidth }]}>{children}</View>
      </ScrollView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 0 },
  content: { flexGrow: 1 },
});
