import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { findRecord } from '@/components/unlistedEquity/orders/standing';
import { useFlowState } from '@/hooks/useFlowState';
import { useRequest } from '@/hooks/useRequest';
import { isCancelled } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { createPaymentFlow, type PaymentPage, type PaymentStep } from './paymentFlow';
import type { PaymentParams } from './paymentParams';

async function fetchOrderDetails(isin: string, orderId: string) {
  const { data } = await UnlistedEquityService.getOrderDetails({ isin, orderId });
  return data.success ? data.data : undefined;
}

/** Loads a signed order and pays it. */
export function usePayment(params: PaymentParams) {
  const { isin = '', orderId = '' } = params;
  const navigation = useNavigation();
  const { data, error, isLoading, reload } = useRequest(fetchOrderDetails, [isin, orderId]);
  const { step, state } = useFlowState<PaymentStep, PaymentPage>(
    { name: 'ready' },
    { params, orderDetails: data, reloadOrderDetails: reload },
  );
  const [flow] = useState(() => createPaymentFlow(state, navigation));

  useEffect(() => {
    if (error && !isCancelled(error)) showAlert('Error', 'Something went wrong, please try again');
  }, [error]);

  const records = useSyncExternalStore(shareOrders.onChange, shareOrders.list);
  const record = findRecord(records, orderId);
  const id = record?.id;
  useEffect(() => (id ? shareOrders.present(id, flow.present) : undefined), [id, flow]);

  return {
    orderDetails: data,
    isLoading,
    reload,
    createOrder: flow.createOrder,
    deny: flow.deny,
    uncover: flow.uncover,
    step,
    record,
  };
}
