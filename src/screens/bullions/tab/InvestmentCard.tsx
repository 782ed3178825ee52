import { StyleSheet, View } from 'react-native';
import { metalOf } from '@/components/bullions/metals';
import { Card } from '@/components/common/Card';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { DashLine } from '@/components/common/text/DashLine';
import { TitleBlock } from '@/components/common/text/TitleBlock';
import { Radius, Space } from '@/theme/tokens';
import { PriceStrip } from './PriceStrip';

const SELLING_POINTS = ['999.9+ purity', 'Hedge against inflation'];

/** Introduces a metal to a user who holds none of it. */
export function InvestmentCard({ productCode }: { productCode: string }) {
  const { title, logo } = metalOf(productCode);
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Picture uri={logo} style={styles.logo} />
        <TitleBlock title={title} features={title ? SELLING_POINTS : []} />
      </View>
      <PriceStrip />
    </View>
  );
}

export function InvestmentCardPlaceholder() {
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <SkeletonLoader width={120} height={120} borderRadius={60} />
        <SkeletonLoader width={240} height={32} borderRadius={Radius.M} />
        <SkeletonLoader width={160} height={20} borderRadius={Radius.XS} />
      </View>
      <Card>
        <View style={styles.row}>
          <View style={styles.price}>
            <SkeletonLoader width={120} height={12} borderRadius={Radius.XS} />
            <SkeletonLoader width={100} height={20} borderRadius={Radius.XS} />
          </View>
          <SkeletonLoader width={60} height={24} borderRadius={Radius.L} />
        </View>
        <DashLine />
        <SkeletonLoader width="70%" height={16} borderRadius={Radius.XS} alignSelf="center" />
        <View style={styles.row}>
          <SkeletonLoader width="48%" height={48} borderRadius={Radius['2XL']} />
          <SkeletonLoader width="48%" height={48} borderRadius={Radius['2XL']} />
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.S9 },
  heading: { alignItems: 'center', gap: Space.S6 },
  logo: { width: 120, height: 120 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  price: { gap: Space.S3 },
});
