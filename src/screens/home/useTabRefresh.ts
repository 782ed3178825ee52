import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TabName } from '@/constants/tabNames';
import { useTimeout } from '@/hooks/useTimeout';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectCategory, setCategory } from '@/store/unlistedEquities';
import { loadOnFocus, loadTab, refreshTab } from './tabLoads';

/** Fixed, regardless of how long the requests take. */
const REFRESH_SPINNER_MS = 1000;

/** Reloads the active tab's data on focus and on pull-to-refresh. */
export function useTabRefresh(segment: TabName) {
  const dispatch = useAppDispatch();
  const schedule = useTimeout();
  const isFocused = useIsFocused();
  const category = useAppSelector(selectCategory);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const coveredTab = useRef('');
  const onCovered = useEffectEvent(() => {
    coveredTab.current = segment;
  });
  const onFocus = useEffectEvent(() => {
    loadOnFocus(segment);
    // The portfolio shows what was ordered on the other screen. If the tab has changed as well, it is
    // loading already.
    if (segment === 'portfolio' && coveredTab.current === segment) loadTab(segment);
  });
  useEffect(() => {
    if (isFocused) onFocus();
    else onCovered();
  }, [isFocused]);

  useEffect(() => {
    // The list of shares is also a route, whose category must stay while it covers this screen.
    if (!isFocused) return;
    // The shares tab always opens on the live category.
    if (segment !== 'unlistedEquities' && category !== 'live') dispatch(setCategory('live'));
  }, [isFocused, segment, category, dispatch]);

  const refresh = () => {
    setIsRefreshing(true);
    refreshTab(segment);
    schedule(() => setIsRefreshing(false), REFRESH_SPINNER_MS);
  };
  return { isRefreshing, refresh };
}
