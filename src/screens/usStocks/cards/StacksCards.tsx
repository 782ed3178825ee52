import { ProductCard, type ProductCardProps } from './ProductCard';

/** Ready-made baskets. */
export const StacksCards = (props: ProductCardProps) => (
  <ProductCard {...props} buttonStyle="primary" />
);
