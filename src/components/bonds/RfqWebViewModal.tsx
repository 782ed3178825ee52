interface Props {
  visible: boolean;
  product: string;
  productType?: string;
  onClose(): void;
}

export function RfqWebViewModal(_: Props) {
  return null;
}
