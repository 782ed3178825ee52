import type { UnlistedHolding } from '@/api/unlistedRecords';

interface Props {
  holding?: UnlistedHolding;
  loading: boolean;
}

export function InvestmentOverview(_props: Props) {
  return null;
}
