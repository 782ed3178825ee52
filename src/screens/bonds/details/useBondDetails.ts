import dayjs from 'dayjs';
import { useState } from 'react';
import { BondsService } from '@/api/BondsService';
import { createInvestorLoader } from '@/components/bonds/investor';
import { useKycChanges } from '@/hooks/useKycChanges';
import { type RequestState, useRequest } from '@/hooks/useRequest';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { getCurrentUserState } from './userState';

/** A link may name any asset, and this page would show these with a yield and coupons. */
const OTHER_TYPES: readonly unknown[] = ['mld', 'ipo'];

const getBondDetails = async (product: string) =>
  (await requireSuccess(BondsService.getBonds({ product }))).data?.find(
    (asset) => asset.product === product && !OTHER_TYPES.includes(asset.productType),
  );

const getPortfolio = async (product: string) =>
  (await requireSuccess(BondsService.getPortfolio({ product, params: { product } }))).data ?? {};

const getTransactions = async (product: string) =>
  (await requireSuccess(BondsService.getTimeline({ product }))).data ?? [];

function getCoupons(product: string) {
  const today = dayjs().format('MM/DD/YYYY');
  const params = { product, date: today, today };
  return BondsService.getCoupons({ headers: productHeader(product), params });
}

const hasFailed = ({ data, isLoading }: RequestState<unknown>) => !data && !isLoading;

/** What the page of one bond loads, and when. A failed reload keeps the last value. */
export function useBondDetails(bondCode: string) {
  const [getUserState] = useState(createInvestorLoader);
  const user = useRequest(getUserState, [bondCode]);
  const bond = useRequest(getBondDetails, [bondCode]);
  const portfolio = useRequest(getPortfolio, [bondCode]);
  const transactions = useRequest(getTransactions, [bondCode]);
  const coupons = useRequest(getCoupons, [bondCode]);

  function loadData() {
    for (const request of [user, bond, portfolio, transactions, coupons]) request.reload();
  }

  // An outdated state could call a paid order "not placed", and so invite a second payment.
  const isUserKnown = !user.error && user.data?.haveCheckpointsFailed === false;
  const currentUserState = user.data && isUserKnown ? getCurrentUserState(user.data) : '';
  useKycChanges(currentUserState, {
    // Without a state it may be no approval at all, and `loadData` resets the units.
    onApproval: currentUserState ? loadData : user.reload,
    onReturn: user.reload,
  });

  return {
    bondDetails: bond.data,
    isBondLoading: bond.isLoading,
    hasBondFailed: bond.error !== undefined,
    user: user.data,
    isUserKnown,
    isUserLoading: user.isLoading,
    currentUserState,
    portfolio: portfolio.data,
    portfolioLoading: portfolio.isLoading,
    transactions: transactions.data,
    bondTransactionsLoading: transactions.isLoading,
    /** Without it, a failure would pass for being new or for holding nothing. */
    failure:
      (!isUserKnown && !user.isLoading && 'We could not load your account') ||
      ([portfolio, transactions].some(hasFailed) && 'We could not load your investments'),
    loadData,
  } as const;
}

export type BondDetails = ReturnType<typeof useBondDetails>;
