import type { ReactNode } from 'react';
import { orderedOn } from '@/services/payments/orderedOn';
import { formatRupees } from '@/utils/money';
import { WarningNotice } from '../WarningNotice';

interface Props {
  /** A time, or an ISO date. */
  orderedAt?: number | string;
  amount?: number;
  /** The user has bought more of the same since, and may not want this one any more. */
  isOvertaken?: boolean;
  /** Shows the account to pay to. */
  children: ReactNode;
}

/** For an order that its user pays by bank transfer. Another one may be open beside it. */
export const AwaitedTransferNotice = ({ orderedAt, amount, isOvertaken, children }: Props) => (
  <WarningNotice
    title="Your order awaits your transfer"
    text={`${orderedOn(orderedAt)}It is complete once ${formatRupees(amount)} arrives: if you have sent it already, there is nothing left to do.${isOvertaken ? ' You have placed another order since, so please send it only if you want both.' : ''}`}
  >
    {children}
  </WarningNotice>
);
