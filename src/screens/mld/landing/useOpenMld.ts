import { useNavigation } from '@react-navigation/native';

/** The asset page is usually still open beneath: `refresh` reloads it, `merge` keeps its offer. */
export function useOpenMld(): (assetCode: string) => void {
  const navigation = useNavigation();
  return (assetCode) =>
    navigation.navigate('MldAssetDetailsScreen', { assetCode, refresh: true }, { merge: true });
}
