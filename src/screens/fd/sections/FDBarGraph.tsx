/*
 * Shows a picture of the rate chart on a Band, with a caption, a link to the source article and a
 * button that opens the partner. What differs between the designs is gathered in one table, so the
 * component reads a single row and has no other branch than the one for loading. The chart is an
 * image file, not drawn from data, so new rates need a new picture.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { openLink } from '@/platform/links';
import { ASSET_HOST, FD_RATES_ARTICLE } from '@/settings/company';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { BAND_TEXT, Band } from './Band';
import type { FdSectionProps } from './design';
import { PrimaryButton } from './PrimaryButton';
import { scaledHeight, styles as shared } from './styles';

/**
 * One row for each FdDesign. The icon colour has to match BAND_TEXT for the same design, as the
 * icon stands beside text in that colour. It takes the LIGHT entry in both themes because the band
 * behind it does not change with the theme either.
 */
const DESIGNS = {
  tab: {
    title: 'Best Time to Invest\nin Fixed Deposits',
    graph: 'fd-growth-graph.webp',
    graphHeight: scaledHeight(220),
    skeletonHeight: 527,
    icon: Color.Icon.static['always-white'].LIGHT,
  },
  page: {
    title: 'Best Time to Invest\nin Fixed Depostis',
    graph: 'fd-growth-graph.png',
    graphHeight: 270,
    skeletonHeight: 300,
    icon: Color.Icon.static['always-black'].LIGHT,
  },
};

/** Ten-year chart of FD rates, with a link to the source. */
export function FDBarGraph({ design, fdLoader }: FdSectionProps) {
  // The row is read before the loading check because the skeleton needs its height as well: 527 on
  // the tab and 300 on a page. A design without a row in DESIGNS would fail here, on destructuring
  // undefined.
  const { title, graph, graphHeight, skeletonHeight, icon } = DESIGNS[design];
  if (fdLoader) return <SkeletonLoader width="100%" height={skeletonHeight} />;
  return (
    <Band design={design} title={title} isBold>
      <Picture
        uri={`${ASSET_HOST}app/images/fd/${graph}`}
        alt="The highest interest on fixed deposits in each of the last ten years"
        style={{ height: graphHeight }}
      />
      <View style={styles.caption}>
        <Text defaultStyle={shared.boldText} color={BAND_TEXT[design]} style={styles.captionText}>
          {'Highest FD Interest Rate\nin the Last 10-Years'}
        </Text>
        <Touchable
          role="link"
          hitSlop={12}
          onPress={() => void openLink(FD_RATES_ARTICLE)}
          style={[shared.row, styles.source]}
        >
          <Text
            defaultStyle={TextStyles.Compact.Medium.XS}
            color={BAND_TEXT[design]}
            style={styles.link}
          >
            *Source: ET
          </Text>
          <Svg icon="link-external-01" size={12} stroke={icon} />
        </Touchable>
      </View>
      <PrimaryButton label="Book FD Now" onPress={() => openPartner()} style={styles.button} />
    </Band>
  );
}

/**
 * The source link is tiny, so its hitSlop of 12 extends the touch area on each side without moving
 * the caption. The button takes 80% of the width it is given: 320 out of 400.
 */
const styles = StyleSheet.create({
  caption: { alignItems: 'center', gap: Space.S5 },
  captionText: { textAlign: 'center' },
  source: { gap: Space.S3 },
  link: { textDecorationLine: 'underline' },
  button: { alignSelf: 'center', width: '80%' },
});
