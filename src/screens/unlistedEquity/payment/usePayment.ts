import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type { UnlistedPaymentType } from '@/api/unlistedRecords';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useRequest } from '@/hooks/useRequest';
import { isCancelled } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { type PaymentParams, payOrder } from './payOrder';
import { findUnsettledPayment, sharePayments } from './sharePayments';

async function fetchOrderDetails(isin: string, orderId: string) {
  const { data } = await UnlistedEquityService.getOrderDetails({ isin, orderId });
  return data.success ? data.data : undefined;
}

const unconfirmedIdOf = (orderId: string) =>
  findUnsettledPayment(orderId)?.receipt?.razorpay_payment_id;

/** Loads a signed order and pays it. */
export function usePayment(params: PaymentParams) {
  const { isin = '', orderId = '' } = params;
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const { data, error, isLoading, reload } = useRequest(fetchOrderDetails, [isin, orderId]);
  const [unconfirmedPaymentId, setUnconfirmedPaymentId] = useState(() => unconfirmedIdOf(orderId));

  useEffect(() => {
    if (error && !isCancelled(error)) showAlert('Error', 'Something went wrong, please try again');
  }, [error]);

  useEffect(() => {
    const hasSignedOut = watchSignOut();
    return () => {
      if (!hasSignedOut()) sharePayments.resendAll();
    };
  }, []);

  const [createOrder, isBusy] = useAction(async (paymentType: UnlistedPaymentType) => {
    await payOrder({
      params,
      paymentType,
      navigation,
      getOrderDetails: async () => data ?? reload(),
      isScreenOpen: () => isMounted.current,
    });
    setUnconfirmedPaymentId(unconfirmedIdOf(orderId));
  });

  return {
    orderDetails: data,
    isLoading,
    reload,
    createOrder,
    isBusy,
    /** Set when the checkout was paid, but the host hasn't confirmed it. */
    unconfirmedPaymentId,
  };
}
