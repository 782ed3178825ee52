import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { RouteOf, RouteParams } from '@/services/routeParams';
import { hasPage } from './tabs/tabs';

/**
 * The tab on show. Screens and links choose one by the route's parameter; an empty one, or a tab that
 * has no page yet, changes nothing. `askForReview` is called when somebody comes from a purchase that
 * wants one, and lands on another tab than before.
 */
export function useSegment(askForReview: () => void) {
  const navigation = useNavigation<NavigationProp<RouteParams, 'HomeScreen'>>();
  const { params } = useRoute<RouteOf<'HomeScreen'>>();
  const { segment: named = '', inAppReview = false } = params ?? {};
  const wanted = hasPage(named) ? named : '';
  const [shown, setShown] = useState({ segment: wanted || 'home', isReviewDue: false });
  const { segment } = shown;
  if (wanted !== '' && wanted !== segment) setShown({ segment: wanted, isReviewDue: inAppReview });

  const review = useEffectEvent(askForReview);
  useEffect(() => {
    if (shown.isReviewDue) review();
  }, [shown]);

  useEffect(() => {
    // Notifications look there for the tab that they are for.
    if ((named || 'home') !== segment) navigation.setParams({ segment });
  }, [named, segment, navigation]);

  const setActiveTab = (next: string) => {
    if (next !== segment) navigation.setParams({ segment: next, inAppReview: false });
  };
  return { segment, setActiveTab };
}
