import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { RouteOf, RouteParams } from '@/services/routes';

/**
 * The tab on show. The route's parameter names it, so that screens and links can choose one; a missing
 * or empty parameter changes nothing. `askForReview` is called when somebody comes from a purchase that
 * wants one, and lands on another tab than before.
 */
export function useSegment(askForReview: () => void) {
  const navigation = useNavigation<NavigationProp<RouteParams, 'HomeScreen'>>();
  const { params } = useRoute<RouteOf<'HomeScreen'>>();
  const named = params?.segment;
  const [shown, setShown] = useState({ segment: named || 'home', isReviewDue: false });
  const { segment } = shown;
  if (named && named !== segment) {
    setShown({ segment: named, isReviewDue: params.inAppReview === true });
  }

  const review = useEffectEvent(askForReview);
  useEffect(() => {
    if (shown.isReviewDue) review();
  }, [shown]);

  useEffect(() => {
    if (!named && segment !== 'home') navigation.setParams({ segment });
  }, [named, segment, navigation]);

  const setActiveTab = (next: string) => {
    if (next !== segment) navigation.setParams({ segment: next, inAppReview: false });
  };
  return { segment, setActiveTab };
}
