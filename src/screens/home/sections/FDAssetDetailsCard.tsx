/*
 * Fills an `AssetTile` with a deposit's name and rate. A press is logged under a name of its own
 * for each product, and then starts the booking.
 */
import { StyleSheet } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { bestRate, bookDeposit } from '@/components/fd/deposit';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { Text, TextStyles } from '@/theme/typography';
import { AssetTile } from './AssetTile';
import { TileRate } from './TileRate';

interface Props {
  data: FdProduct;
  /** Marks the deposit as the one with the best rate. */
  badge?: boolean;
}

/** A fixed deposit with its best rate. It is booked at the partner. */
export function FDAssetDetailsCard({ data, badge = false }: Props) {
  // The event name is a fixed prefix with the product code appended. Logging comes before the type
  // check, so a press on a product of another type is recorded too, although it books nothing.
  const open = () => {
    const { eventName } = ANALYTICS_EVENTS.Home_FD_View_Details_Product_Code;
    AnalyticsService.logEvent({ eventName: eventName + data.product });
    if (data.productType === 'fd') bookDeposit(data);
  };

  // The rate is requested with `isSenior: true`, which is why it is labelled `upto`. A deposit
  // without a name shows two dashes.
  return (
    <AssetTile logoUrl={data.logoUrl} tag={badge ? 'Best FD Rate' : ''} onPress={open}>
      <Text defaultStyle={TextStyles.Compact.Medium.S} numberOfLines={2} style={styles.name}>
        {data.displayName ?? '--'}
      </Text>
      <TileRate label="upto" rate={bestRate(data, { isSenior: true })} />
    </AssetTile>
  );
}

/**
 * Reserves the same height for short names, so that the rates of neighbouring tiles stay level.
 */
const styles = StyleSheet.create({
  name: { minHeight: 40 },
});
