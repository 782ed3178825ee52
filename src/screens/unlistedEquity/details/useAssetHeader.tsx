import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';

const shorten = (name: string) => (name.length > 30 ? `${name.slice(0, 25)}...` : name);

/** The system's back button would close the page on iOS before the back guard is asked. */
export function useAssetHeader(displayName = '') {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      title: shorten(displayName),
      headerBackVisible: false,
      headerLeft: () => (
        <Touchable
          aria-label="Go back"
          hitSlop={8}
          onPress={() => navigation.goBack()}
          style={{ paddingHorizontal: 8 }}
        >
          <Icon name="chevron-left" size={30} color="black" />
        </Touchable>
      ),
    });
  }, [navigation, displayName]);
}
