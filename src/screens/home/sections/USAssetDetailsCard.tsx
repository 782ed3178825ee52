import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { formatPriceRange } from '@/components/unlistedEquity/priceLadder';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { fitText, isEnlarged } from '@/constants/metrics';
import { AnalyticsService } from '@/services/AnalyticsService';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { AssetTile } from './AssetTile';
import { TileName } from './TileName';

/** An unlisted share with its price, or the range of its volume prices. */
export function USAssetDetailsCard({ data }: { data: UnlistedEquityAsset }) {
  const navigation = useNavigation();
  const { product: assetCode, ISIN: isin = '', category = '', company } = data;
  const priceRange = formatPriceRange(data);

  const open = () => {
    if (!assetCode) return;
    const { eventName } = ANALYTICS_EVENTS.Home_US_View_Details_Product_Code;
    AnalyticsService.logEvent({ eventName: eventName + assetCode });
    if (data.productType === 'unlistedEquities') {
      navigation.navigate('UnlistedEquityAssetDetailsScreen', { category, isin, assetCode });
    }
  };

  return (
    <AssetTile logoUrl={company?.logoUrl} tag={data.productTagline} onPress={open}>
      <TileName>{company?.displayName}</TileName>
      <Text defaultStyle={fitText(TextStyles.Title['3XS'])} style={styles.price}>
        {priceRange ?? formatRupees(data.price?.price)}
      </Text>
      <View style={styles.minimum}>
        {!priceRange && (
          <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
            {`${data.minUnits ?? MISSING} share min`}
          </Text>
        )}
      </View>
    </AssetTile>
  );
}

const styles = StyleSheet.create({
  price: { flexGrow: 1, marginVertical: Space.S5 },
  // Shares its row with the tile's arrow, and keeps that row when it is empty.
  minimum: isEnlarged ? {} : { justifyContent: 'center', minHeight: 28, marginRight: Space.S11 },
});
