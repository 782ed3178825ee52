import type { Ref } from 'react';
import type { View } from 'react-native';
import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';

interface Props {
  transactions?: readonly TransactionRecord[];
  bonds: readonly AssetRecord[];
  showAllTransactions: boolean;
  setShowAllTransactions(showsAll: boolean): void;
  bondTransactionsLoading: boolean;
  updateTransactions?(): unknown;
  transactionsTimelineSectionRef?: Ref<View>;
  isConsolidated?: boolean;
}

export function RecentTransactionsComponent(_: Props) {
  return null;
}
