import { legacyColors } from '@/theme/palette';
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
