import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { useOutlines } from './useOutlines';

/** `children` is the heading of the value column. */
export function TableHeader({ label, children }: { label: string; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.header, { borderColor: Color.Stroke.strong[theme] }]}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S}>{label}</Text>
      {children}
    </View>
  );
}

interface RowsProps {
  rows: { label?: string; value?: string | number }[];
}

export function TableRows({ rows }: RowsProps) {
  const { lineAbove } = useOutlines();
  return rows.map(({ label = MISSING, value = MISSING }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and rows never move
    <View key={index} style={[styles.row, index > 0 && lineAbove]}>
      <Text color="mid" defaultStyle={TextStyles.Compact.Regular.S} style={styles.label}>
        {label}
      </Text>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.value}>
        {value}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    borderBottomWidth: 2,
  },
  row: { flexDirection: 'row', gap: Space.S7, paddingVertical: Space.S6 },
  label: { flex: 1 },
  value: { maxWidth: '55%', textAlign: 'right' },
});
