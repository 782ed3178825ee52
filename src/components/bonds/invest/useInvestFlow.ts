import { useEffect, useState, useSyncExternalStore } from 'react';
import type { TransactionRecord } from '@/api/bondRecords';
import { useFlowState } from '@/hooks/useFlowState';
import { paymentOutcome } from '../transactions/transactionRules';
import { bondPayments, findUnsettledPayment } from './bondPayments';
import type { FlowOptions } from './flowOptions';
import { createInvestFlow, type InvestPage } from './investFlow';
import { canStart, type InvestStep } from './investStep';
import type { OpenOrderState } from './OpenOrder';
import { findPayableOrder, onSignedOrdersChange } from './signedOrders';

interface Page extends InvestPage {
  /** Absent until they are loaded. */
  transactions?: readonly TransactionRecord[];
}

export function useInvestFlow({ transactions, ...page }: Page, options: FlowOptions) {
  const { step, state } = useFlowState<InvestStep, InvestPage>({ name: 'ready' }, page);
  const [flow] = useState(() => createInvestFlow(state, options));

  const payment = useSyncExternalStore(bondPayments.onChange, () =>
    findUnsettledPayment(page.asset.product),
  );
  // The clean-up runs when the payment has got its verdict, whichever page took it.
  useEffect(() => payment && flow.onPaymentSettled, [payment, flow]);
  // The page doesn't know of a payment that the user has denied.
  useEffect(() => bondPayments.onLateVerdict(flow.onPaymentSettled), [flow]);

  const signed = useSyncExternalStore(onSignedOrdersChange, () =>
    findPayableOrder(page.asset.product),
  );
  // It may have been paid on another phone.
  const record = transactions?.find(({ orderId }) => orderId === signed?.order.orderId);
  const isPayable = transactions !== undefined && !paymentOutcome(record?.status);

  function openOrder(): OpenOrderState | undefined {
    if (payment && step.name !== 'checkout') {
      const { receipt } = payment;
      return receipt ? { name: 'unconfirmed', receipt } : { name: 'uncertain' };
    }
    const userAmount = signed?.order.amountBreakup?.userAmount;
    return signed && isPayable ? { name: 'signed', userAmount } : undefined;
  }

  return {
    flow,
    step,
    isBuying: !canStart(step),
    openOrder: openOrder(),
  };
}
