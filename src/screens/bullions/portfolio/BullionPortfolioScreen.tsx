import { useRoute } from '@react-navigation/native';
import { BullionPortfolio } from '@/components/bullions/holdings/BullionPortfolio';
import { useBullionAccount } from '@/components/bullions/useBullionAccount';
import { Screen } from '@/components/common/Screen';
import type { RouteOf } from '@/services/routeParams';

export function BullionPortfolioScreen() {
  const { params } = useRoute<RouteOf<'BullionPortfolioScreen'>>();
  const account = useBullionAccount({ onlyHoldings: true });
  return (
    <Screen hasHeader>
      <BullionPortfolio account={account} productCode={params?.productCode} />
    </Screen>
  );
}
