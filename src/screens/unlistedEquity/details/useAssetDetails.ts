import { useEffect, useSyncExternalStore } from 'react';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { UserService } from '@/api/UserService';
import { ordersOf, shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { knownOrders } from '@/components/unlistedEquity/orders/standing';
import { useHostOrders } from '@/hooks/useHostOrders';
import { useKycChanges } from '@/hooks/useKycChanges';
import { useRequest } from '@/hooks/useRequest';
import { HttpError, isCancelled } from '@/http/HttpError';
import { logAndRethrow } from '@/http/logFailure';
import { showToast } from '@/platform/toast';
import {
  assetState,
  findFailedBesideOlder,
  findTransfer,
  findUnclear,
  isLongAgo,
  noteListed,
} from '@/services/payments/assetOrders';
import { useAppDispatch } from '@/store/store';
import { getCurrentUserState } from '@/store/userKYC/operations';

async function getAsset(isin: string) {
  const { data } = (await UnlistedEquityService.getList({ isin })).data;
  if (!data) throw new Error('The response holds no asset');
  return data;
}

const getAllAssets = async () => (await UnlistedEquityService.getList()).data.data ?? [];

const getPriceDiff = async (isin: string) =>
  (await UnlistedEquityService.getPriceDiff({ isin, numberOfDays: 30 })).data.data;

const getPortfolio = async (isin: string) =>
  (await UnlistedEquityService.getPortfolio({ isin })).data.data?.[isin] ?? {};

const getPortfolioTransactions = async (isin: string) =>
  (await UnlistedEquityService.getPortfolioTransactions({ isin })).data.data ?? [];

const getUserKycDetails = (assetCode: string, assetType: string) =>
  UserService.getUserKycDetails({ assetCode, assetType });

const getPendingTransactionList = () =>
  UnlistedEquityService.getPendingTransactionList().then(
    ({ data }) => data.data ?? [],
    logAndRethrow('Pending Transaction List (Error):'),
  );

/** The response also says which card follows a payment. */
const loadNextAction = () => getCurrentUserState({ currentAction: 'paymentSuccess' });

/** What the page of one share or basket loads, and when. A failed request keeps the last value. */
export function useAssetDetails(isin: string, routeAssetCode: string) {
  const dispatch = useAppDispatch();
  const asset = useRequest(getAsset, [isin]);
  // A link may pair the ISIN with any code.
  const assetCode = asset.data?.product ?? routeAssetCode;
  const allAssets = useRequest(getAllAssets);
  const priceChange = useRequest(getPriceDiff, [isin]);
  const holding = useRequest(getPortfolio, [isin]);
  const transactions = useRequest(getPortfolioTransactions, [isin]);
  const pending = useRequest(getPendingTransactionList);
  const user = useRequest(getUserKycDetails, [assetCode, asset.data?.productType ?? ''], {
    enabled: asset.data !== undefined,
  });

  useEffect(() => {
    dispatch(loadNextAction());
  }, [dispatch]);

  // Without the share, the page itself tells of the failure.
  const reloadError = asset.data && asset.error;
  useEffect(() => {
    if (reloadError && !isCancelled(reloadError)) showToast('error', 'Something went wrong');
  }, [reloadError]);

  function loadData() {
    for (const request of [asset, allAssets, priceChange, holding, transactions, user]) {
      request.reload();
    }
  }

  /** Loads what an order changes. Resolves with the pending orders. */
  function refresh() {
    holding.reload();
    transactions.reload();
    user.reload();
    dispatch(loadNextAction());
    return pending.reload();
  }

  const reloadOrders = () => Promise.all([user.reload(), transactions.reload()]);

  const haveFailed = user.error !== undefined || transactions.error !== undefined;
  const host = useHostOrders(
    {
      state: user.data?.currentUserState ?? '',
      orders: haveFailed ? undefined : transactions.data,
    },
    user.isLoading || transactions.isLoading,
  );
  const all = useSyncExternalStore(shareOrders.onChange, shareOrders.list);
  const records = all.filter((record) => record.isin === isin);
  const known = knownOrders(records, host);
  const userState = assetState(known);
  useEffect(() => {
    void noteListed(shareOrders, knownOrders(ordersOf(isin), host));
  }, [isin, host]);
  useKycChanges(userState, {
    // Without a state it may be no approval at all, and `loadData` resets the units.
    onApproval: userState ? loadData : user.reload,
    onReturn: user.reload,
  });

  // A reload leaves the content in place: placeholders would take the focus from the units.
  const isFirstLoad = [allAssets, holding, transactions, user].some(
    ({ isLoading, data, error }) => isLoading && !data && !error,
  );
  const hasFailed = !asset.data && !asset.isLoading;
  return {
    isin,
    assetCode,
    isLoading: !asset.data || isFirstLoad,
    hasFailed,
    isUnknown:
      hasFailed && asset.error instanceof HttpError && asset.error.response?.status === 404,
    /** Without this, a failure would pass for holding nothing. */
    haveOrdersFailed: [holding, transactions].some(({ data, error }) => error && !data),
    asset: asset.data,
    allAssets: allAssets.data ?? [],
    priceChange: priceChange.data,
    holding: holding.data,
    transactions: transactions.data ?? [],
    pendingTransactions: pending.data ?? [],
    userKycData: user.data?.userKycData,
    userState,
    isLongAgo: isLongAgo(known),
    /** What this phone knows of the user's orders for this share. */
    records,
    /** The same, and what the host says of them. */
    orders: known.orders,
    areOrdersKnown: host.orders !== undefined,
    openOrder: findUnclear(known)?.record,
    /** Waits for its user's transfer. */
    transfer: findTransfer(known),
    failedOrder: findFailedBesideOlder(known),
    isFirstTransaction: user.data?.transactionState?.obUserNotInvested ?? false,
    loadData,
    refresh,
    reloadOrders,
    reloadPendingTransactions: pending.reload,
  } as const;
}

export type AssetDetails = ReturnType<typeof useAssetDetails>;
