import dayjs from 'dayjs';
import { useState } from 'react';
import { BondsService } from '@/api/BondsService';
import { createInvestorLoader } from '@/components/bonds/investor';
import { useKycChanges } from '@/hooks/useKycChanges';
import { type RequestState, useRequest } from '@/hooks/useRequest';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { getCurrentUserState } from './userState';

const getBondDetails = async (product: string) =>
  (await requireSuccess(BondsService.getBonds({ product }))).data?.find(
    (asset) => asset.product === product,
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

  const currentUserState = user.data ? getCurrentUserState(user.data) : '';
  useKycChanges(currentUserState, { onApproval: loadData, onReturn: user.reload });

  return {
    bondDetails: bond.data,
    isBondLoading: bond.isLoading,
    hasBondFailed: bond.error !== undefined,
    /** Absent until it has loaded: no user must be called unverified for want of a response. */
    user: user.data,
    isUserLoading: user.isLoading,
    currentUserState,
    portfolio: portfolio.data,
    portfolioLoading: portfolio.isLoading,
    transactions: transactions.data,
    bondTransactionsLoading: transactions.isLoading,
    /** A first load that has failed would otherwise pass for holding nothing. */
    failure:
      (hasFailed(user) && 'We could not load your account') ||
      ([portfolio, transactions].some(hasFailed) && 'We could not load your investments'),
    loadData,
  } as const;
}

export type BondDetails = ReturnType<typeof useBondDetails>;
