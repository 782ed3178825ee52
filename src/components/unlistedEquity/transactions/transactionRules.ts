import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { Colors } from '@/theme/appStyles';
import { Color } from '@/theme/tokens';
import { parseDate } from '@/utils/dates';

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

/** A sorted copy. Orders without a date come last. */
export function sortNewestFirst(
  transactions: readonly UnlistedTransaction[],
): UnlistedTransaction[] {
  return transactions
    .map((order) => ({ order, time: parseDate(order.createdAt, 'ISO')?.valueOf() ?? 0 }))
    .sort((a, b) => b.time - a.time)
    .map(({ order }) => order);
}
