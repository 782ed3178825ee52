import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { TabName } from '@/constants/tabNames';
import type { RouteOf, RouteParams } from '@/services/routeParams';

/**
 * The active tab, driven by the route's `segment` param; an empty one is ignored. `requestReview` is
 * called when a navigation with `inAppReview` switches to a different tab.
 */
export function useSegment(requestReview: () => void) {
  const navigation = useNavigation<NavigationProp<RouteParams, 'HomeScreen'>>();
  const { params } = useRoute<RouteOf<'HomeScreen'>>();
  const { segment: requested, inAppReview = false } = params ?? {};
  const [active, setActive] = useState({ segment: requested || 'home', isReviewDue: false });
  const { segment } = active;
  if (requested && requested !== segment)
    setActive({ segment: requested, isReviewDue: inAppReview });

  const review = useEffectEvent(requestReview);
  useEffect(() => {
    if (active.isReviewDue) review();
  }, [active]);

  useEffect(() => {
    // Keep the param in sync: notifications read the active tab from it.
    if ((requested || 'home') !== segment) navigation.setParams({ segment });
  }, [requested, segment, navigation]);

  const setActiveTab = (next: TabName) => {
    if (next !== segment) navigation.setParams({ segment: next, inAppReview: false });
  };
  return { segment, setActiveTab };
}
