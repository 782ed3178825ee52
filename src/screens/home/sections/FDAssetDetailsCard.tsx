import { StyleSheet, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { DashLine } from '@/components/common/text/DashLine';
import { bestRate, bookDeposit } from '@/components/fd/deposit';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { AssetTile } from './AssetTile';

interface Props {
  data: FdProduct;
  /** Marks the deposit as the one with the best rate. */
  badge?: boolean;
}

/** A fixed deposit with its best rate. It is booked at the partner. */
export function FDAssetDetailsCard({ data, badge = false }: Props) {
  const open = () => {
    const { eventName } = ANALYTICS_EVENTS.Home_FD_View_Details_Product_Code;
    AnalyticsService.logEvent({ eventName: eventName + data.product });
    if (data.productType === 'fd') bookDeposit(data);
  };

  return (
    <AssetTile logoUrl={data.logoUrl} tag={badge ? 'Best FD Rate' : ''} onPress={open}>
      <Text defaultStyle={TextStyles.Compact.Medium.S} numberOfLines={2} style={styles.name}>
        {data.displayName ?? '--'}
      </Text>
      <View style={styles.leader}>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
          upto
        </Text>
        <DashLine dashWidth={1} dashGap={4} />
      </View>
      <View style={styles.rate}>
        <Text defaultStyle={TextStyles.Title.S}>{bestRate(data, { isSenior: true })}</Text>
        <Text defaultStyle={TextStyles.Compact.Medium['2XS']} color="mid">
          {'%\np.a.'}
        </Text>
      </View>
    </AssetTile>
  );
}

const styles = StyleSheet.create({
  name: { minHeight: 40 },
  leader: { flexDirection: 'row', alignItems: 'center', gap: Space.S3, marginTop: Space.S5 },
  rate: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
});
