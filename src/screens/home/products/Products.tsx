/*
 * Shows the product tiles chosen from remote config for the current user type, or a skeleton for
 * each while the home page loads. A press goes through one handler, which logs it, stores the
 * product code for bullion and then switches the bottom tab. The choice of tiles and the event
 * names come from `productTiles`.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { scaleFactor } from '@/constants/metrics';
import { type TabName, toTabName } from '@/constants/tabNames';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { ProductTile } from '@/store/appData';
import { setActiveProductCode } from '@/store/bullions/bullions';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { ProductCard } from './ProductCard';
import { getEventName, selectTiles } from './productTiles';

interface Props {
  setBottomTab(segment: TabName): void;
  isHomePageLoading: boolean;
}

/** The row of tiles that open the product tabs. */
export function Products({ setBottomTab, isHomePageLoading }: Props) {
  const dispatch = useAppDispatch();
  const productCards = useRemoteConfig('productCards');
  const userType = useAppSelector(({ session }) => session.session?.userType);
  // Chosen before the loading check, so there are as many skeletons as there will be cards.
  // Without a config the list is empty and the row shows neither.
  const tiles = selectTiles(productCards, userType);

  // Fields that are missing or empty are left out of the event data: a tile with only the type
  // `fd` logs `{ productType: 'fd' }`.
  const openProduct = ({ productType = '', productCode, title }: ProductTile) => {
    AnalyticsService.logEvent({
      eventName: getEventName(productType, title),
      eventData: { ...(productCode && { productCode }), ...(productType && { productType }) },
    });
    // Dispatched before the tab changes, so that the tab finds the chosen product code in the
    // store. Other product types leave the active code as it was.
    if (productType === 'bullion' && productCode) dispatch(setActiveProductCode(productCode));
    setBottomTab(toTabName(productType));
  };

  // The index serves as the key only for tiles without an id; an id keeps a tile's identity when
  // the config reorders the list.
  return (
    <View style={styles.row}>
      {tiles.map((tile, index) =>
        isHomePageLoading ? (
          <SkeletonLoader
            key={tile.id ?? index}
            width="20.5%"
            height={124}
            borderRadius={8}
            marginTop={16}
          />
        ) : (
          <ProductCard
            key={tile.id ?? index}
            item={tile}
            scaleFactor={scaleFactor}
            onCardPress={openProduct}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 7 * scaleFactor },
});
