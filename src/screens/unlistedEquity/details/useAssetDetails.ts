import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { UserService } from '@/api/UserService';
import { useRequest } from '@/hooks/useRequest';
import { isCancelled } from '@/http/HttpError';
import { logAndRethrow } from '@/http/logFailure';
import { showToast } from '@/platform/toast';
import { useAppDispatch, useAppSelector } from '@/store/store';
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
export function useAssetDetails(isin: string, assetCode: string) {
  const dispatch = useAppDispatch();
  const asset = useRequest(getAsset, [isin]);
  const allAssets = useRequest(getAllAssets);
  const priceChange = useRequest(getPriceDiff, [isin]);
  const holding = useRequest(getPortfolio, [isin]);
  const transactions = useRequest(getPortfolioTransactions, [isin]);
  const pending = useRequest(getPendingTransactionList);
  const user = useRequest(getUserKycDetails, [assetCode, asset.data?.productType ?? ''], {
    enabled: asset.data !== undefined,
  });
  const [isReloading, setIsReloading] = useState(false);

  useEffect(() => {
    dispatch(loadNextAction());
  }, [dispatch]);

  useEffect(() => {
    if (asset.error && !isCancelled(asset.error)) showToast('error', 'Something went wrong');
  }, [asset.error]);

  /** Loads everything again, behind the placeholders. */
  async function loadData() {
    setIsReloading(true);
    priceChange.reload();
    await Promise.all([
      asset.reload().then(user.reload),
      allAssets.reload(),
      holding.reload(),
      transactions.reload(),
    ]);
    setIsReloading(false);
  }

  /** Loads what an order changes, and leaves the page's content in place meanwhile. */
  function refresh() {
    holding.reload();
    transactions.reload();
    user.reload();
    dispatch(loadNextAction());
    pending.reload();
  }

  useOnKycApproval(loadData);

  const isFirstLoad = [asset, allAssets, holding, transactions, user].some(
    ({ isLoading, data, error }) => isLoading && !data && !error,
  );
  return {
    isin,
    assetCode,
    isLoading: isFirstLoad || isReloading,
    hasFailed: !asset.data && !asset.isLoading,
    asset: asset.data,
    allAssets: allAssets.data ?? [],
    priceChange: priceChange.data,
    holding: holding.data,
    transactions: transactions.data ?? [],
    pendingTransactions: pending.data ?? [],
    userKycData: user.data?.userKycData,
    userState: user.data?.currentUserState ?? '',
    isFirstTransaction: user.data?.transactionState?.obUserNotInvested ?? false,
    loadData,
    refresh,
    reloadPendingTransactions: pending.reload,
  } as const;
}

export type AssetDetails = ReturnType<typeof useAssetDetails>;

/** A status that was there from the start doesn't count: the first load has seen it. */
function useOnKycApproval(callback: () => void) {
  const kycStatus = useAppSelector(({ userKYC }) => userKYC.kycStatus);
  const lastStatus = useRef(kycStatus);
  const onApproval = useEffectEvent(callback);
  useEffect(() => {
    if (kycStatus === lastStatus.current) return;
    lastStatus.current = kycStatus;
    if (kycStatus === 'SUCCESSFUL' || kycStatus === 'COMPLETED') onApproval();
  }, [kycStatus]);
}
