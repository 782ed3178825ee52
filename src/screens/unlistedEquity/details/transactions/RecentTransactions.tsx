import type { Ref } from 'react';
import type { View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';

interface Props {
  transactions: UnlistedTransaction[];
  loading?: boolean;
  transactionsTimelineSectionRef?: Ref<View>;
  isBasket?: boolean;
  type?: 'US';
}

export function RecentTransactions(_props: Props) {
  return null;
}
