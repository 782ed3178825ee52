/*
 * Composes the portfolio page: a failure view, a placeholder while the account loads, or the
 * combined card followed by the tabs, one metal's holding and its orders. The chosen tab lives in
 * the store as `activePortfolioTab`, so these parts pass no selection to each other. A press on a
 * tab dispatches its code, and the tabs, the holding and the orders then read the product back
 * through `selectPortfolioProduct`.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tabs } from '@/components/common/tabs/Tabs';
import { setActivePortfolioTab } from '@/store/bullions/bullions';
import { heldWeight } from '@/store/bullions/orderedWeight';
import { selectTransactionsForProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { FailedAccount } from '../FailedAccount';
import { TransactionList } from '../transactions/TransactionList';
import { toTransactionItem } from '../transactions/transactionItem';
import type { BullionAccount } from '../useBullionAccount';
import { ActiveSIPListCard } from './ActiveSIPListCard';
import { EmptyPortfolioCard } from './EmptyPortfolioCard';
import { PortfolioCard } from './PortfolioCard';
import { PortfolioPlaceholder } from './PortfolioPlaceholder';
import { ProductPortfolioCard } from './ProductPortfolioCard';
import { selectPortfolioProduct } from './selectPortfolioProduct';
import { usePortfolioDetails } from './usePortfolioDetails';

interface Props {
  account: BullionAccount;
  /** The metal to show first. */
  productCode?: string;
}

/** What the user holds of gold and silver, with the SIPs and orders of one metal at a time. */
export function BullionPortfolio({ account, productCode = '' }: Props) {
  const dispatch = useAppDispatch();
  // Stands ahead of the early return below, since hooks must run in the same order on every
  // render. It loads nothing while the account is busy.
  usePortfolioDetails(account);
  // Before the first paint, or the metal of an earlier visit would flash up.
  useLayoutEffect(() => {
    // Without a `productCode` the tab of an earlier visit is still overwritten. A code that
    // matches no product leaves the first product selected.
    dispatch(setActivePortfolioTab(productCode));
  }, [dispatch, productCode]);

  if (account.hasFailed) return <FailedAccount {...account} />;
  return (
    <View style={styles.column}>
      {account.isLoading ? (
        <PortfolioPlaceholder />
      ) : (
        <>
          <PortfolioCard />
          <ProductTabs />
          <ProductHolding />
          <ProductOrders />
        </>
      )}
    </View>
  );
}

function ProductTabs() {
  const dispatch = useAppDispatch();
  const products = useAppSelector(({ bullions }) => bullions.products);
  // The resolved product marks the active tab, not the raw code in the store, so the first tab is
  // marked too when that code matches nothing.
  const selected = useAppSelector(selectPortfolioProduct);
  return (
    <Tabs
      type="UnderlineTab"
      size="md"
      tabs={products.map(({ name, code }) => ({ title: name, value: code }))}
      activeTab={selected?.code}
      onTabPress={(code) => dispatch(setActivePortfolioTab(String(code)))}
    />
  );
}

function ProductHolding() {
  // There is no product until the list has loaded, and destructuring undefined would throw.
  const { code = '', product_id: productId = '' } = useAppSelector(selectPortfolioProduct) ?? {};
  // The comparison sits inside the selector, so only a change of the answer causes a redraw: a
  // weight that grows from 2 to 3 keeps it true.
  const isHeld = useAppSelector(({ bullions }) => heldWeight(bullions, code) > 0);
  if (!isHeld) return <EmptyPortfolioCard productCode={code} />;
  return (
    <>
      <ProductPortfolioCard />
      <ActiveSIPListCard productId={productId} productCode={code} source="portfolio" />
    </>
  );
}

function ProductOrders() {
  const { code = '', name = '' } = useAppSelector(selectPortfolioProduct) ?? {};
  const orders = useAppSelector(selectTransactionsForProduct(code));
  return (
    <TransactionList
      title="Transactions"
      product={name}
      transactions={orders.map((order) => toTransactionItem(order, name))}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.S9, padding: Space.S7 },
});
