import type { CrossSellProduct } from '@/api/userRecords';

interface Props {
  visible?: boolean;
  showClose?: boolean;
  cardType?: string;
  headerIcon?: string;
  headerTitle?: string;
  subHeader?: string;
  bodyTitle?: string;
  imageUri?: string;
  assets?: CrossSellProduct[];
  productCode?: string;
  productType?: string;
  onClose?(result: { cardType: string }): void;
  onCancel?(): void;
  onConfirm?(result: { productDetails: CrossSellProduct; cardType: string }): void;
}

export function PlgModalTypeTwo(_props: Props) {
  return null;
}
