import { useState } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useRequest } from '@/hooks/useRequest';
import { HttpError, isRefusal } from '@/http/HttpError';
import { accountError, canTrade, hasHoldings, loadAccount } from '@/store/bullions/account';
import { store, useAppDispatch, useAppSelector } from '@/store/store';

function requireData(isLoaded: boolean): true {
  if (isLoaded) return true;
  const reason = accountError(store.getState().bullions);
  if (reason) throw new HttpError('refused', undefined, reason);
  throw new Error('The bullion account was not loaded.');
}

const reasonOf = (error: unknown) => (isRefusal(error) ? error.message : undefined);

export interface BullionAccount {
  /** Nothing can be shown yet. */
  isLoading: boolean;
  /** Also true while what is shown is reloaded. */
  isBusy: boolean;
  hasFailed: boolean;
  /** Why the partner gives the user no access, if that is the cause. */
  reason?: string;
  reload(): void;
}

/**
 * Signs in at the bullion partner and loads the user's account there, each time a page opens. What
 * is already stored stays visible meanwhile.
 */
export function useBullionAccount({ signsUp = false, onlyHoldings = false } = {}): BullionAccount {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  const isKnown = useAppSelector(({ bullions }) => hasHoldings(bullions));
  const portfolioIssue = useAppSelector(({ bullions }) => bullions.portfolioIssue);
  const { error, isLoading, reload } = useRequest(async () =>
    requireData(
      await dispatch(loadAccount({ signsUp, onlyHoldings, isNeeded: () => isMounted.current })),
    ),
  );
  const isBusy = isLoading || portfolioIssue === 'outdated';
  const hasError = error !== undefined || portfolioIssue === 'unavailable';
  return {
    isLoading: isBusy && !isKnown,
    isBusy,
    hasFailed: !isBusy && hasError && !isKnown,
    reason: reasonOf(error),
    reload,
  };
}

/** Prepares a page that can't do without an account at the partner and an active product. */
export function useTrading() {
  const isMounted = useIsMounted();
  const [isPrepared] = useState(() => canTrade(store.getState().bullions));
  const prepare = async () => {
    await store.dispatch(loadAccount({ signsUp: true, isNeeded: () => isMounted.current }));
    return requireData(canTrade(store.getState().bullions)); // a purchase needs no holdings
  };
  const { error, isLoading, reload } = useRequest(prepare, [], { enabled: !isPrepared });
  const hasFailed = error !== undefined && !isLoading;
  return { isLoading, hasFailed, reason: reasonOf(error), reload };
}
