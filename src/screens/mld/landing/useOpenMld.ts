import { useNavigation } from '@react-navigation/native';

/** `refresh` reloads the asset page, which is usually still open beneath the landing page. */
export function useOpenMld(): (assetCode: string) => void {
  const navigation = useNavigation();
  return (assetCode) => navigation.navigate('MldAssetDetailsScreen', { assetCode, refresh: true });
}
