/*
 * Maps the status text of a transaction to the colour it is shown in, ignoring upper and lower
 * case.
 */
import { legacyColors } from '@/theme/palette';
import { Color } from '@/theme/tokens';

export function getTransactionStatusColor(status: string | undefined): string {
  // Handles undefined and the empty string alike. Without it, undefined would fail at toLowerCase
  // and an empty status would get the error colour.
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
    // Must match the whole text, so "order created" never arrives here and keeps the warning
    // colour.
    case 'created':
      return legacyColors.primary;
    // Any status not listed above gets the error colour, even a harmless one, so a new status
    // needs its own case.
    default:
      return Color.Text.validation.error.LIGHT;
  }
}
