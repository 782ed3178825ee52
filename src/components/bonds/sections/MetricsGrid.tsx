import { StyleSheet, View } from 'react-native';
import { Figure } from '@/components/common/text/Figure';
import { Space } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';

export interface Metric {
  label: string;
  value: string | number;
  /** Shown in an alert by an icon next to the label. */
  info?: string;
}

interface Props {
  metrics: readonly Metric[];
  elementsPerRow: number;
  /** Keeps the cells of a short last row in their columns. Otherwise they share its whole width. */
  keepsColumns?: boolean;
}

/** Labelled figures. */
export function MetricsGrid({ metrics, elementsPerRow, keepsColumns = false }: Props) {
  if (metrics.length === 0) return null;
  const rows = Array.from({ length: Math.ceil(metrics.length / elementsPerRow) }, (_, row) =>
    metrics.slice(row * elementsPerRow, (row + 1) * elementsPerRow),
  );
  return (
    <View style={styles.grid}>
      {rows.map((row) => (
        <View key={row[0]?.label} style={styles.row}>
          {row.map((metric) => (
            <Figure
              key={metric.label}
              {...metric}
              labelStyle={styles.label}
              valueStyle={styles.value}
              style={styles.cell}
            />
          ))}
          {keepsColumns && row.length < elementsPerRow && (
            <View style={{ flex: elementsPerRow - row.length }} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: Space.S7, paddingVertical: Space.S3 },
  row: { flexDirection: 'row', gap: Space.S5 },
  cell: { flex: 1, alignItems: 'center' },
  label: { ...TextStyles.Compact.Regular.XS, textAlign: 'center' },
  value: { ...TextStyles.Compact.Bold.S, textAlign: 'center' },
});
