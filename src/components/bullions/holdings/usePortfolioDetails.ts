import { useEffect } from 'react';
import { useIsCovered } from '@/hooks/useIsCovered';
import { loadSips } from '@/store/bullions/account';
import { getTransactionsForBullionProduct } from '@/store/bullions/holdings';
import { getQuote, getSellQuote } from '@/store/bullions/quotes';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { BullionAccount } from '../useBullionAccount';

/**
 * Loads a customer's SIPs, orders and the price of a gram, each time the page is shown or its
 * holdings have been reloaded.
 */
export function usePortfolioDetails({ isBusy }: BullionAccount): void {
  const dispatch = useAppDispatch();
  const isCovered = useIsCovered();
  const products = useAppSelector(({ bullions }) => bullions.products);
  const holdings = useAppSelector(({ bullions }) => bullions.portfolio);
  const isCustomer = useAppSelector(({ bullions }) => bullions.kycStatus.is_registered === true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: newer holdings come with newer orders
  useEffect(() => {
    if (!isCustomer || isBusy || isCovered) return;
    dispatch(loadSips());
    for (const { code: productCode, product_id: productId } of products) {
      const gram = { productId, quantity: '1', unit: 'W' } as const;
      void dispatch(getTransactionsForBullionProduct({ productCode }));
      void dispatch(getQuote(gram));
      void dispatch(getSellQuote(gram));
    }
  }, [dispatch, products, holdings, isCustomer, isBusy, isCovered]);
}
