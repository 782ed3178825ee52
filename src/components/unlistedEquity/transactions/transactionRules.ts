import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { legacyColors } from '@/theme/palette';
import { Color } from '@/theme/tokens';
import { findTransfer, TRANSFER_MS } from './shareTransfers';

export function getTransactionStatusColor(status: string | undefined): string {
  if (!status) return 'gray';
  switch (status.toLowerCase()) {
    case 'success':
    case 'order processed':
    case 'payment received':
    case 'order settled':
      return Color.Text.validation.success.LIGHT;
    case 'order created':
    case 'order initiated':
      return Color.Text.validation.warning.LIGHT;
    case 'created':
      return legacyColors.primary;
    default:
      return Color.Text.validation.error.LIGHT;
  }
}

/** Undefined while an order awaits its payment, and for a status that says nothing about it. */
export function paymentOutcome(status = ''): 'paid' | 'failed' | undefined {
  switch (status.toLowerCase()) {
    case 'success':
    case 'payment received':
    case 'order processed':
    case 'order settled':
    case 'order rejected': // after the payment, which is then refunded
    case 'refund processed':
      return 'paid';
    case 'failed':
    case 'order failed':
      return 'failed';
  }
}

/**
 * The user was told where to send the money, which may be on its way, even if another way to pay has
 * been tried since.
 */
export const isTransferAwaited = ({
  orderId,
  paymentType,
  status,
  createdAt,
}: UnlistedTransaction) =>
  (paymentType === 'neft' || findTransfer(orderId) !== undefined) &&
  paymentOutcome(status) === undefined &&
  !(createdAt && Date.now() - Date.parse(createdAt) > TRANSFER_MS);
