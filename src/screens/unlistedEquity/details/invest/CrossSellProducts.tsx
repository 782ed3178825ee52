import type { UnlistedEquityAsset } from '@/api/unlistedRecords';

interface Props {
  products: UnlistedEquityAsset['crossSellProducts'];
  /** Called with the code of the product whose slide was pressed. */
  onSelect(productCode: string): void;
}

export function CrossSellProducts(_props: Props) {
  return null;
}
