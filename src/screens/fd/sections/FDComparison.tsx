/*
 * Shows a comparison chart as one large picture that opens the partner when pressed. The design
 * matters only for the skeleton; the loaded chart is the same for both.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { scaleFactor } from '@/constants/metrics';
import { ASSET_HOST } from '@/settings/company';
import type { FdSectionProps } from './design';
import { SectionSkeleton } from './SectionSkeleton';
import { styles as shared } from './styles';

/** Chart comparing FD returns with other savings options. */
export function FDComparison({ design, fdLoader }: FdSectionProps) {
  if (fdLoader) {
    return <SectionSkeleton design={design} height={400} />;
  }
  return (
    <Touchable aria-label="Compare fixed deposits with other savings" onPress={() => openPartner()}>
      <Picture
        uri={`${ASSET_HOST}app/images/webp/home/comparison-chart.webp`}
        style={[shared.image, styles.chart]}
      />
    </Touchable>
  );
}

/**
 * Placed after shared.image, so this height wins. It scales with the screen: a scaleFactor of 0.8
 * gives 440. The factor is read once, when the module loads.
 */
const styles = StyleSheet.create({ chart: { height: 550 * scaleFactor } });
