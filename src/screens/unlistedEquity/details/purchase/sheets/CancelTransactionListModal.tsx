import type { UnlistedTransaction } from '@/api/unlistedRecords';

interface Props {
  isVisible: boolean;
  data: UnlistedTransaction[];
  isCancelling: boolean;
  canceltransaction(): void;
  /** Goes on without cancelling. */
  investButtonAction(): void;
  onClose(): void;
}

export function CancelTransactionListModal(_props: Props) {
  return null;
}
