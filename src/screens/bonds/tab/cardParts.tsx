import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Picture } from '@/components/common/Picture';
import { DashLine } from '@/components/common/text/DashLine';
import { Figure, type FigureProps } from '@/components/common/text/Figure';
import { fitEnlarged, fitText } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { datesOf, typeLabel } from './cardTexts';

export function Card({ saleTag, children }: { saleTag?: string; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
      {!!saleTag && (
        <View style={[styles.ribbon, { backgroundColor: Color.Fill.brand.primary[theme] }]}>
          <Text defaultStyle={TextStyles.Compact.Semibold.XS} color="on-primary.default">
            {saleTag}
          </Text>
        </View>
      )}
      {children}
    </View>
  );
}

export function CardHeader({ asset, highlight }: { asset: AssetRecord; highlight?: string }) {
  const { logoUrl, displayName, productType } = asset;
  return (
    <View style={styles.header}>
      {!!logoUrl && <Picture uri={logoUrl} style={styles.logo} />}
      <View style={styles.titles}>
        <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.M}>
          {displayName || MISSING}
        </Text>
        {!!productType && (
          <Text defaultStyle={TextStyles.Compact.Semibold.XS} color="brand.primary">
            {typeLabel(asset)}
            {!!highlight && (
              <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
                {` • ${highlight}`}
              </Text>
            )}
          </Text>
        )}
      </View>
    </View>
  );
}

export function DottedDivider() {
  const { theme } = useTheme();
  return (
    <View style={styles.divider}>
      <DashLine dashWidth={2} strokeWidth={2} strokeColor={Color.Stroke.default[theme]} />
    </View>
  );
}

export function Dates({ asset }: { asset: AssetRecord }) {
  return (
    <View style={styles.dates}>
      {datesOf(asset).map(({ label, date }) => (
        <Text key={label} defaultStyle={TextStyles.Compact.Regular.S} color="mid">
          {label} <Text defaultStyle={TextStyles.Compact.Semibold.S}>{date}</Text>
        </Text>
      ))}
    </View>
  );
}

const FIGURE_LABEL = fitText(TextStyles.Compact.Regular.XS);

interface RowProps {
  left: FigureProps;
  right: FigureProps;
}

export const FigureRow = ({ left, right }: RowProps) => (
  <View style={styles.row}>
    <Figure {...left} labelStyle={FIGURE_LABEL} style={[styles.column, styles.left]} />
    <Figure {...right} labelStyle={FIGURE_LABEL} style={styles.column} />
  </View>
);

const PADDING = Space.S7;

const styles = StyleSheet.create({
  card: { gap: Space.S7, padding: PADDING, borderWidth: 1, borderRadius: Radius.XL },
  // Pulled into the corner but kept in the flow, so that it never covers a long name.
  ribbon: {
    alignSelf: 'flex-end',
    marginTop: -PADDING - 1,
    marginRight: -PADDING - 1,
    marginBottom: -Space.S6,
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S6,
    borderTopRightRadius: Radius.XL,
    borderBottomLeftRadius: Radius.M,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 48, height: 48, borderRadius: Radius.M },
  titles: { flex: 1, gap: Space.S2 },
  divider: { flexDirection: 'row' },
  dates: { gap: Space.S3 },
  row: { flexDirection: 'row', gap: Space.S5 },
  column: { flex: 1 },
  left: { minWidth: fitEnlarged(134) }, // keeps the longest label on one line on small phones
});
