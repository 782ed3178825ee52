/*
 * Lays out an issuer's profile as one card: a centred title, the logo, a grid of metrics with two
 * in a row, the description and a dotted list. The data comes in ready through the props, and
 * `withColon` evens out the labels of the list.
 */
import { StyleSheet, View } from 'react-native';
import { SectionCard, SectionTitle } from '@/components/bonds/SectionCard';
import { type Metric, MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { Picture } from '@/components/common/Picture';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  name: string;
  /**
   * An empty string leaves the picture out.
   */
  logoUrl: string;
  features: readonly Metric[];
  /**
   * Each label is its row's key, so labels must differ within one list.
   */
  points?: readonly { label: string; value: string }[];
  description: string;
}

/**
 * Lets labels come with or without a colon: "Rating" and "Rating:" both end as "Rating:", never
 * with two.
 */
const withColon = (label: string) => (label.endsWith(':') ? label : `${label}:`);

export function AboutIssuerComponent({ name, logoUrl, features, points = [], description }: Props) {
  return (
    <SectionCard>
      <SectionTitle title={`About ${name}`} isCentred />
      {!!logoUrl && <Picture uri={logoUrl} style={styles.logo} />}
      <MetricsGrid metrics={features} elementsPerRow={2} />
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
        {description}
      </Text>
      <View style={styles.points}>
        <Text defaultStyle={TextStyles.Compact.Bold.XS}>Nature of Business: Diversified NBFC</Text>
        {points.map(({ label, value }) => (
          <View key={label} style={styles.point}>
            <View style={styles.dot} />
            <Text defaultStyle={TextStyles.Compact.Regular.XS} style={styles.pointText}>
              {`${withColon(label)} ${value}`}
            </Text>
          </View>
        ))}
      </View>
    </SectionCard>
  );
}

/**
 * `flex: 1` gives a point's text the width that is left beside its dot, so a long value wraps
 * inside the row.
 */
const styles = StyleSheet.create({
  logo: { width: '100%', height: 100 },
  points: { gap: Space.S4 },
  point: { flexDirection: 'row', gap: Space.S5 },
  dot: {
    width: 5,
    height: 5,
    marginTop: Space.S4,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondary,
  },
  pointText: { flex: 1 },
});
