import { ProductCard, type ProductCardProps } from './ProductCard';
import { ProductCardSmall } from './ProductCardSmall';

/** Single stocks and ETFs. */
export const StocksCard = (props: ProductCardProps) => (
  <ProductCard {...props} buttonStyle="secondary">
    <ProductCardSmall />
  </ProductCard>
);
