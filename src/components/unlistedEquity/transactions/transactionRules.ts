import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { Colors } from '@/theme/appStyles';
import { Color } from '@/theme/tokens';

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
      return Colors.primary;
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
 * How long a bank transfer may take: up to a day until the beneficiary is registered, another for
 * the payment, and one to spare. Later the user has probably given it up.
 */
export const TRANSFER_MS = 3 * 24 * 60 * 60 * 1000;

/** The user was told where to send the money, which may be on its way. */
export const isTransferAwaited = ({ paymentType, status, createdAt }: UnlistedTransaction) =>
  paymentType === 'neft' &&
  paymentOutcome(status) === undefined &&
  !(createdAt && Date.now() - Date.parse(createdAt) > TRANSFER_MS);
