/*
 * Makes the case for booking a deposit now, with a chart, its caption and source, and a button
 * that opens the partner. The chart is a finished picture rather than drawn from data, so its
 * figures change only with the image, and its alternative text describes it to screen readers. A
 * placeholder fills the place of the band while the page loads.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { openUrl } from '@/platform/links';
import { ASSET_HOST, FD_RATES_ARTICLE } from '@/settings/company';
import { Text } from '@/theme/typography';
import { PrimaryButton } from './PrimaryButton';
import { BAND_COLOR, scaledHeight, styles as shared } from './styles';

/** Ten-year chart of FD rates, with a link to the source. */
export function FDBarGraph({ fdLoader }: { fdLoader: boolean }) {
  if (fdLoader) return <SkeletonLoader width="100%" height={527} />;
  // The source link is only 12 high in its text, so `hitSlop` extends the area that reacts to
  // touch by 12 on each side. Its empty `catch` keeps a failed opening from becoming an unhandled
  // rejection; the reader just stays on the page.
  return (
    <View style={[shared.band, styles.band]}>
      <Text style={[shared.title, styles.heading]}>{'Best Time to Invest\nin Fixed Deposits'}</Text>
      <Picture
        uri={`${ASSET_HOST}app/images/fd/fd-growth-graph.webp`}
        alt="The highest interest on fixed deposits in each of the last ten years"
        style={styles.graph}
      />
      <View style={styles.caption}>
        <Text style={[shared.boldText, styles.captionText]}>
          {'Highest FD Interest Rate\nin the Last 10-Years'}
        </Text>
        <Touchable
          role="link"
          hitSlop={12}
          onPress={() => openUrl(FD_RATES_ARTICLE).catch(() => {})}
          style={[shared.row, styles.source]}
        >
          <Text style={styles.sourceText}>*Source: ET</Text>
          <Svg icon="link-external-01" size={12} stroke="white" />
        </Touchable>
      </View>
      <PrimaryButton label="Book FD Now" onPress={() => openPartner()} style={styles.button} />
    </View>
  );
}

/**
 * The band centres its children, which would otherwise shrink to their content, so the picture and
 * the button state their widths as a share of the band.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', backgroundColor: BAND_COLOR },
  heading: { fontWeight: '700', color: 'white' },
  graph: { width: '100%', height: scaledHeight(220) },
  caption: { alignItems: 'center', gap: 8 },
  captionText: { textAlign: 'center', color: 'white' },
  source: { gap: 4 },
  sourceText: {
    fontSize: 12,
    fontWeight: '500',
    color: 'white',
    textDecorationLine: 'underline',
  },
  button: { width: '80%' },
});
