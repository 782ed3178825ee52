interface Props {
  productId: string;
  productType: string;
}

export function ProductFaqs(_props: Props) {
  return null;
}
