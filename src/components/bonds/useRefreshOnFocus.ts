import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsCovered } from '@/hooks/useIsCovered';

/** With `refresh`, a page reloads whenever it is shown again or is handed new parameters. */
export function useRefreshOnFocus(params: { refresh?: boolean }, refreshAllData: () => void) {
  const isCovered = useIsCovered();
  const isFirstShowing = useRef(true);
  const refresh = useEffectEvent(refreshAllData);
  useEffect(() => {
    if (params.refresh && !isCovered && !isFirstShowing.current) refresh();
    isFirstShowing.current = false;
  }, [params, isCovered]);
}
