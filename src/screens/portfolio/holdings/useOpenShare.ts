import { useNavigation } from '@react-navigation/native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';

/** Opens the page of a share. */
export function useOpenShare(share: UnlistedEquityAsset = {}) {
  const { ISIN: isin = '', product: assetCode = '' } = share;
  const navigation = useNavigation();
  return () =>
    navigation.navigate('UnlistedEquityAssetDetailsScreen', {
      isin,
      assetCode,
      category: share.category ?? '',
    });
}
