import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { fitText } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { SectionCard } from '../SectionCard';

/** Lays `HoldingCell`s out in two columns. An odd one keeps half of its row. */
export function HoldingGrid({ children }: { children: ReactNode }) {
  return (
    <SectionCard title="Investment Overview">
      <View style={styles.grid}>
        {Children.map(children, (cell) => cell && <View style={styles.slot}>{cell}</View>)}
      </View>
    </SectionCard>
  );
}

interface CellProps {
  label: string;
  value: string | number;
  isFilled?: boolean;
  /** Explains the label. */
  info?: string;
  /** Shown after the label. */
  action?: ReactNode;
}

export function HoldingCell({ label, value, isFilled = false, info, action }: CellProps) {
  const color = isFilled ? Color.Text.static['always-white'].LIGHT : Color.Text.default.LIGHT;
  return (
    <View style={[styles.cell, isFilled && styles.filled]}>
      <View style={styles.head}>
        <Text defaultStyle={LABEL} style={{ color }}>
          {label}
        </Text>
        {info !== undefined && <InfoButton topic={label} text={info} color={color} />}
        {action}
      </View>
      <Text defaultStyle={TextStyles.Compact.Bold.S} style={{ color }}>
        {value}
      </Text>
    </View>
  );
}

const LABEL = fitText(TextStyles.Compact.Regular.XS);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -Space.S3 },
  slot: { width: '50%', padding: Space.S3 },
  cell: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: Space.S3,
    paddingVertical: Space.S6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: Radius.M,
    borderColor: Color.Stroke.default.LIGHT,
  },
  filled: { borderColor: legacyColors.secondary, backgroundColor: legacyColors.secondary },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Space.S4 },
});
