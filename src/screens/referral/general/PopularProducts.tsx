/*
 * Offers a few unlisted shares and a button that leads to all of them. The shares live in the
 * store; the component requests them on mount if the store has none and picks the ones to show on
 * each render. A row opens the details of its share, and the button opens the home screen at the
 * unlisted shares.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ProductRow } from '@/components/common/lists/ProductRow';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { minimumOrder } from '@/components/engagement/plg/productFigure';
import { liveShares } from '@/components/unlistedEquity/liveShares';
import { isNarrow } from '@/constants/metrics';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  fetchUnlistedEquities,
  selectUnlistedEquities,
  selectUnlistedEquitiesLoading,
} from '@/store/unlistedEquities';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';

/** Of the heading with three products. */
const HEIGHT = isNarrow ? 317 : 356;

export function PopularProducts() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const shares = useAppSelector(selectUnlistedEquities);
  const isLoading = useAppSelector(selectUnlistedEquitiesLoading);

  // An effect event sees the current `shares` without being a dependency of the effect. The check
  // is on the whole list in the store, not on the selection shown.
  const onMount = useEffectEvent(() => {
    // Home has loaded them, unless that failed.
    if (shares.length === 0) dispatch(fetchUnlistedEquities());
  });
  // The empty dependency list ties the request to mounting. A list that is still empty after a
  // failure is not requested again while the component stays mounted.
  useEffect(() => onMount(), []);

  // Placeholder and heading both depend on this selection. The placeholder appears only while
  // loading with nothing to show, so a refresh does not hide rows that are already there. If
  // nothing is loading and the selection is empty, just the button remains.
  const popular = liveShares(shares, 3);
  return (
    <View style={styles.products}>
      {isLoading && popular.length === 0 && (
        <SkeletonLoader height={HEIGHT} borderRadius={Radius.XL} />
      )}
      {popular.length > 0 && (
        <Text role="heading" defaultStyle={TextStyles.Title.XS}>
          Most popular
        </Text>
      )}
      {popular.map(({ ISIN: isin = '', product: assetCode = '', category = '', ...share }) => (
        <ProductRow
          key={isin}
          logo={share.company?.logoUrl}
          name={share.company?.displayName}
          maxNameLength={20}
          tagline={share.productTagline}
          figure={formatRupees(share.price?.price)}
          subText={minimumOrder(share.minUnits)}
          onPress={() =>
            navigation.navigate('UnlistedEquityAssetDetailsScreen', { isin, category, assetCode })
          }
        />
      ))}
      <RegularButton
        size="M"
        style="secondary"
        width="100%"
        label="Explore Unlisted Shares"
        onPress={() => navigation.navigate('HomeScreen', { segment: 'unlistedEquities' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ products: { gap: Space.S6 } });
