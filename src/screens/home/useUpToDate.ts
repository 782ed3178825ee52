import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTimeout } from '@/hooks/useTimeout';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectCategory, setCategory } from '@/store/unlistedEquities';
import { loadOnReturn, refreshTab } from './tabLoads';

/** However long the answers take. */
const REFRESH_TIME = 1000;

/** Loads what the tab on show is made of anew, when the user comes back to it or asks for it. */
export function useUpToDate(segment: string) {
  const dispatch = useAppDispatch();
  const later = useTimeout();
  const isFocused = useIsFocused();
  const category = useAppSelector(selectCategory);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const loadAnew = useEffectEvent(() => loadOnReturn(segment));
  useEffect(() => {
    if (isFocused) loadAnew();
  }, [isFocused]);

  useEffect(() => {
    // The tab of shares always opens on those that can be bought.
    if (segment !== 'unlistedEquities' && category !== 'live') dispatch(setCategory('live'));
  }, [segment, category, dispatch]);

  const refresh = () => {
    setIsRefreshing(true);
    refreshTab(segment);
    later(() => setIsRefreshing(false), REFRESH_TIME);
  };
  return { isRefreshing, refresh };
}
