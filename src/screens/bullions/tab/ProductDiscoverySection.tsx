import { StyleSheet, View } from 'react-native';
import { FeatureStrip } from '@/components/common/text/FeatureStrip';
import { Space } from '@/theme/tokens';
import { ComparisonTable } from './ComparisonTable';
import { Chart } from './chart/Chart';

const TRACK_RECORD = ['Value up 204% in 8y', 'Positive returns in 9 out of 10y'];

/** Why to buy a metal, for a user who neither holds it nor saves in it. */
export function ProductDiscoverySection({ productName }: { productName: string }) {
  return (
    <View style={styles.section}>
      <Chart />
      <FeatureStrip features={TRACK_RECORD} showSeparator />
      <ComparisonTable productName={productName} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Space.S11 } });
