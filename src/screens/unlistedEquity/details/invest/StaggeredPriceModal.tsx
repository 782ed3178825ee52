import type { UnlistedPriceQuote } from '@/api/unlistedRecords';

interface Props {
  isVisible: boolean;
  setStaggeredPriceModalVisible(isVisible: boolean): void;
  staggeredPrice: NonNullable<UnlistedPriceQuote['benefits']>['staggeredPrice'];
}

export function StaggeredPriceModal(_props: Props) {
  return null;
}
