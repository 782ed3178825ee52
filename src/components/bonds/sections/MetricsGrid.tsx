import { StyleSheet, View } from 'react-native';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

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
            <Cell key={metric.label} {...metric} />
          ))}
          {keepsColumns && row.length < elementsPerRow && (
            <View style={{ flex: elementsPerRow - row.length }} />
          )}
        </View>
      ))}
    </View>
  );
}

function Cell({ label, value, info }: Metric) {
  return (
    <View style={styles.cell}>
      <View style={styles.labelRow}>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.text}>
          {label}
        </Text>
        {!!info && <InfoButton topic={label} text={info} />}
      </View>
      <Text defaultStyle={TextStyles.Compact.Bold.S} style={styles.text}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: Space.S7, paddingVertical: Space.S3 },
  row: { flexDirection: 'row', gap: Space.S5 },
  cell: { flex: 1, gap: Space.S2 },
  labelRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.S3 },
  text: { flexShrink: 1, textAlign: 'center' },
});
