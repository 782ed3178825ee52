import { useEffect, useState } from 'react';
import type { AssetRecord } from '@/api/bondRecords';
import { type RequestState, useRequest } from '@/hooks/useRequest';
import { getPortfolio, getTransactions } from './assetRequests';
import { createInvestorLoader, isInvestorKnown } from './investor';

/** A page that can be read is worth more than one that stays in place. */
const MAX_WAIT_MS = 1500;

const isFirstLoad = ({ data, error, isLoading }: RequestState<unknown>) =>
  isLoading && !data && !error;
const hasFailed = ({ data, isLoading }: RequestState<unknown>) => !data && !isLoading;

/** What the pages of a bond and of a debenture both load. A failed reload keeps the last value. */
export function useAssetData(
  code: string,
  getAsset: (code: string) => Promise<AssetRecord | undefined>,
) {
  const [getUserState] = useState(createInvestorLoader);
  const user = useRequest(getUserState, [code]);
  const asset = useRequest(getAsset, [code]);
  const portfolio = useRequest(getPortfolio, [code]);
  const transactions = useRequest(getTransactions, [code]);
  const [mayWait, setMayWait] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setMayWait(false), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  function loadData() {
    for (const request of [user, asset, portfolio, transactions]) request.reload();
  }

  const isUserKnown = isInvestorKnown(user);
  return {
    asset: asset.data,
    isAssetLoading: asset.isLoading,
    hasAssetFailed: asset.error !== undefined,
    user: user.data,
    isUserKnown,
    isUserLoading: user.isLoading,
    /** With the orders: what their state says holds only together with their list. */
    reloadUser() {
      portfolio.reload();
      return Promise.all([user.reload(), transactions.reload()]);
    },
    portfolio: portfolio.data,
    portfolioLoading: portfolio.isLoading && !portfolio.data,
    /** Nobody can tell yet whether the page has a holding to show, which would push down all below it. */
    isHoldingUnknown: mayWait && isFirstLoad(portfolio) && isFirstLoad(user),
    transactions: transactions.data,
    /** Absent while they are loading or after a failed reload: a newer order may be missing. */
    currentTransactions:
      transactions.isLoading || transactions.error ? undefined : transactions.data,
    bondTransactionsLoading: transactions.isLoading,
    /** Without it, a failure would pass for being new or for holding nothing. */
    failure:
      (!isUserKnown && !user.isLoading && 'We could not load your account') ||
      // The list may lack the newest order.
      ((hasFailed(portfolio) || transactions.error) && 'We could not load your investments'),
    loadData,
  } as const;
}
