import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackChevron } from '@/components/common/headers/BackChevron';
import { shortTitle } from '@/components/common/headers/PageTitle';

const shorten = (name: string) => (name.length > 30 ? `${name.slice(0, 25)}...` : name);

/** The system's back button would close the page on iOS before the back guard is asked. */
export function useAssetHeader(displayName = '') {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      ...shortTitle(displayName, shorten(displayName)),
      headerBackVisible: false,
      headerLeft: () => <BackChevron onPress={() => navigation.goBack()} />,
    });
  }, [navigation, displayName]);
}
