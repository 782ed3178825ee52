import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RouteOf, RouteParams } from '@/services/routeParams';
import { setActiveProductCode } from '@/store/bullions/bullions';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Selects the metal that the route asks for. Home keeps its parameters, so this one is removed once
 * it has been followed: later the user's own choice counts.
 */
export function useRequestedProduct(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<RouteParams, 'HomeScreen' | 'BullionsScreen'>>();
  const { params } = useRoute<RouteOf<'HomeScreen' | 'BullionsScreen'>>();
  const productCode = params?.productCode;
  const isOffered = useAppSelector(({ bullions }) =>
    bullions.products.some(({ code }) => code === productCode),
  );

  useEffect(() => {
    if (!productCode || !isOffered) return;
    dispatch(setActiveProductCode(productCode));
    navigation.setParams({ productCode: undefined });
  }, [productCode, isOffered, dispatch, navigation]);
}
