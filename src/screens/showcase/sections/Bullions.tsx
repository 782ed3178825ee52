import { useEffect } from 'react';
import type { BullionOrder } from '@/api/bullionRecords';
import { EmptyPortfolioCard } from '@/components/bullions/holdings/EmptyPortfolioCard';
import { TransactionList } from '@/components/bullions/transactions/TransactionList';
import { toTransactionItem } from '@/components/bullions/transactions/transactionItem';
import { TransactionListCard } from '@/screens/bullions/legacy/TransactionListCard';
import { setTransactions } from '@/store/bullions/bullions';
import { useAppDispatch } from '@/store/store';
import { Case } from '../Case';

const PURCHASE: BullionOrder = {
  order_id: 'BLN4C1A90E7D2B6',
  created_at: '2026-03-09T09:42:00Z',
  transaction_type: 'BUY',
  quantity_in_grams: 0.6973,
  amount: 10000,
  order_status: 'accepted',
  payment_status: 'SUCCESS',
};

const ORDERS: BullionOrder[] = [
  PURCHASE,
  {
    ...PURCHASE,
    order_id: 'BLN4C1A90E7D2B7',
    investment_mode: 'recurring',
    plan_details: { name: 'Weekly' },
    order_status: 'pending',
    payment_status: 'PENDING',
  },
  { ...PURCHASE, order_id: 'BLN4C1A90E7D2B8', order_status: 'failed', payment_status: 'FAILED' },
];

const WITHOUT_DATA: BullionOrder = { order_id: 'BLN4C1A90E7D2B9' };

const toItem = (order: BullionOrder) => toTransactionItem(order, 'Gold');

const PRODUCT_CODE = 'showcase';

export default function Bullions() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setTransactions({ productCode: PRODUCT_CODE, transactions: ORDERS }));
  }, [dispatch]);
  return (
    <>
      <Case name="TransactionList: accepted, pending, failed">
        <TransactionList product="Gold" transactions={ORDERS.map(toItem)} />
      </Case>
      <Case name="TransactionList: without data">
        <TransactionList title="Transactions in this SIP" transactions={[toItem(WITHOUT_DATA)]} />
      </Case>
      <Case name="TransactionListCard">
        <TransactionListCard title="By payment" productCode={PRODUCT_CODE} />
      </Case>
      <Case name="EmptyPortfolioCard: gold, silver">
        <EmptyPortfolioCard />
        <EmptyPortfolioCard productCode="XAG" />
      </Case>
    </>
  );
}
