import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BlogCard } from '@/components/more/blog/BlogCard';
import { GradientLoader } from '@/components/more/blog/GradientLoader';
import { showToast } from '@/platform/toast';
import { ProductCardSmall } from '@/screens/usStocks/cards/ProductCardSmall';
import { StacksCards } from '@/screens/usStocks/cards/StacksCards';
import { StocksListCard } from '@/screens/usStocks/cards/StocksListCard';
import { ProcessingModal } from '@/screens/usStocks/ProcessingModal';
import { Case } from '../Case';

const STOCKS = [
  { code: 'UP', company: 'Rising', price: 12.5, change: 1.5, percentChange: 13.6364 },
  { code: 'DOWN', company: 'Falling', price: 98, change: -1.5, percentChange: -1.5075 },
  { code: 'EVEN', company: 'Neither rising nor falling', price: 100, change: 0 },
  { code: 'NONE', company: 'Without a price' },
];

const SHOWN_MS = 4000;

export default function UsStocks() {
  const [isShown, setIsShown] = useState(false);
  const show = () => {
    setIsShown(true);
    setTimeout(() => setIsShown(false), SHOWN_MS);
  };
  return (
    <>
      <Case name="StocksListCard: rising, falling, unchanged, without a price; loading">
        <StocksListCard
          title="POPULAR STOCKS"
          assets={STOCKS}
          callback={({ symbol = '' }) => showToast('success', symbol)}
        />
        <StocksListCard loading />
      </Case>
      <Case name="StacksCards: title only; loading">
        <StacksCards title="Stacks" />
        <StacksCards loading />
      </Case>
      <Case name="ProductCardSmall">
        <ProductCardSmall />
      </Case>
      <Case name="BlogCard: its pages open in a WebPageLayer">
        <BlogCard />
      </Case>
      <Case name="GradientLoader">
        <GradientLoader />
      </Case>
      <Case name="ProcessingModal: for four seconds" inRow>
        <RegularButton size="S" style="secondary" label="Process" onPress={show} />
        <ProcessingModal visible={isShown} />
      </Case>
    </>
  );
}
