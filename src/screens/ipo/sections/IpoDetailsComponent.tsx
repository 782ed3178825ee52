/*
 * Shows a card built from one asset record: a badge, the name and tagline, the highlights and a
 * grid of figures. The grid's values come ready formatted from `issueMetrics`, so missing figures
 * are dealt with there, while the name and tagline are left out here when the record lacks them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { Highlights } from '@/components/bonds/sections/Highlights';
import { MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { issueMetrics } from './metrics';

interface Props {
  assetDetails: AssetRecord;
}

/** The issue's name and key figures. */
export function IpoDetailsComponent({ assetDetails }: Props) {
  const { displayName, tagLine, highlights } = assetDetails;
  // The `!!` matters for empty strings: a bare `''` would become a child of the View, and React
  // Native accepts strings only inside a Text.
  return (
    <SectionCard style={styles.card}>
      <IpoBadge />
      <View style={styles.heading}>
        {!!displayName && (
          <Text role="heading" style={styles.title}>
            {displayName}
          </Text>
        )}
        {!!tagLine && <Text style={styles.tagLine}>{tagLine}</Text>}
      </View>
      <Highlights highlights={highlights} />
      <MetricsGrid metrics={issueMetrics(assetDetails)} elementsPerRow={2} />
    </SectionCard>
  );
}

/**
 * The gradient runs from left to right and is visible as a border, because the inner badge covers
 * it except for one point of padding.
 */
function IpoBadge() {
  return (
    <LinearGradient
      colors={[legacyColors.primary, '#263A96']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.badgeBorder}
    >
      <View style={styles.badge}>
        <View style={styles.dot} />
        <Text style={styles.badgeText}>NCD IPO</Text>
      </View>
    </LinearGradient>
  );
}

/**
 * The badge's radius is one less than its border's, to match the padding of 1, so that the two
 * curves run parallel at the corners.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: 'rgba(229, 233, 255, 0.9)' },
  heading: { gap: Space.S3 },
  title: {
    ...TextStyles.Title.XS,
    fontWeight: 'bold',
    textAlign: 'center',
    color: legacyColors.secondary,
  },
  tagLine: { ...TextStyles.Compact.Semibold.XS, textAlign: 'center' },
  badgeBorder: { alignSelf: 'flex-start', padding: 1, borderRadius: Radius.S },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S4,
    paddingVertical: Space.S2,
    paddingHorizontal: Space.S5,
    borderRadius: Radius.S - 1,
    backgroundColor: legacyColors.secondaryLight,
  },
  dot: { width: 6, height: 6, borderRadius: Radius.ROUND, backgroundColor: legacyColors.secondary },
  badgeText: { ...TextStyles.Compact.Semibold.XS, color: legacyColors.secondary },
});
