import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type { UnlistedPaymentType } from '@/api/unlistedRecords';
import { paymentOutcome } from '@/components/unlistedEquity/transactions/transactionRules';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useRequest } from '@/hooks/useRequest';
import { isCancelled } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { createQueue } from '@/utils/createQueue';
import { type PaymentParams, payOrder } from './payOrder';
import { returnToAssetPage } from './returnToAssetPage';
import { sharePayments, useOrderPayment } from './sharePayments';

async function fetchOrderDetails(isin: string, orderId: string) {
  const { data } = await UnlistedEquityService.getOrderDetails({ isin, orderId });
  return data.success ? data.data : undefined;
}

/** Loads a signed order and pays it. */
export function usePayment(params: PaymentParams) {
  const { isin = '', orderId = '' } = params;
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const { data, error, isLoading, reload } = useRequest(fetchOrderDetails, [isin, orderId]);
  const unsettledPayment = useOrderPayment(orderId);
  const newestAttempt = useRef(0);
  const [queueUpdate] = useState(createQueue);

  useEffect(() => {
    if (error && !isCancelled(error)) showAlert('Error', 'Something went wrong, please try again');
  }, [error]);

  useEffect(() => {
    const hasSignedOut = watchSignOut();
    return () => {
      if (!hasSignedOut()) sharePayments.resendAll();
    };
  }, []);

  // The host may hear of the payment from the gateway first.
  const leaveOncePaid = useEffectEvent(async () => {
    const order = await reload();
    const isPaid = paymentOutcome(order?.status) === 'paid';
    if (isPaid && navigation.isFocused()) void returnToAssetPage(navigation, params);
  });
  useEffect(() => sharePayments.onLateVerdict(() => void leaveOncePaid()), []);

  function startAttempt(paymentType: UnlistedPaymentType, unblock: () => void) {
    const attempt = ++newestAttempt.current;
    return payOrder({
      params,
      paymentType,
      navigation,
      getOrderDetails: async () => data ?? reload(),
      queueUpdate,
      isScreenOpen: () => isMounted.current,
      isNewest: () => attempt === newestAttempt.current,
      unblock,
    });
  }

  const [createOrder, isBusy] = useAction(
    (paymentType: UnlistedPaymentType) =>
      new Promise<void>((unblock) => {
        void startAttempt(paymentType, unblock).then(unblock);
      }),
  );

  return {
    orderDetails: data,
    isLoading,
    reload,
    createOrder,
    isBusy,
    /** Without a verdict of the host. It has a receipt if the checkout said that it was paid. */
    unsettledPayment,
  };
}
