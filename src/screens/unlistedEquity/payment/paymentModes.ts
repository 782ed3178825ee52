/*
 * Works out which ways to pay an order can offer and keeps the selected one. One filter applies
 * what the order allows, the other the amount, and the hook follows changes of the amount.
 */
import { useState } from 'react';
import type { UnlistedOrderDetails, UnlistedPaymentType } from '@/api/unlistedRecords';
import { UPI_LIMIT } from '@/components/common/payment/upiLimit';
import type { PaymentModeOption } from '@/store/appData';

const PAYMENT_MODES: readonly PaymentModeOption[] = [
  { label: 'UPI', value: 'upi', enabled: true },
  {
    label: 'Net Banking',
    value: 'netbanking',
    enabled: true,
    note: "Check your bank's net banking limits before choosing this payment option for transactions above ₹ 2 Lakhs.",
    amountLimitForNote: 200_000,
  },
  { label: 'NEFT/RTGS', value: 'neft', enabled: true },
];

/**
 * Without an order, or its allowed types, the list is empty.
 */
export const modesOfOrder = (order?: UnlistedOrderDetails) =>
  PAYMENT_MODES.filter(({ value }) => order?.allowedPaymentTypes?.[value]);

/**
 * The limit itself is already too much for UPI.
 */
export const modesForAmount = (modes: readonly PaymentModeOption[], amount: number) =>
  modes.filter(({ value, enabled }) => enabled && (value !== 'upi' || amount < UPI_LIMIT));

/** The selected mode. Every new amount that UPI accepts selects UPI. */
export function usePaymentMode(amount: number) {
  const [mode, setMode] = useState<UnlistedPaymentType>(amount < UPI_LIMIT ? 'upi' : 'netbanking');
  const [lastAmount, setLastAmount] = useState(amount);
  // Setting state while rendering makes React render again at once, before the children see the
  // old mode. `Object.is` treats NaN as equal to itself, so such an amount can't loop.
  if (!Object.is(amount, lastAmount)) {
    setLastAmount(amount);
    if (amount < UPI_LIMIT) setMode('upi');
  }
  return [mode, setMode] as const;
}
