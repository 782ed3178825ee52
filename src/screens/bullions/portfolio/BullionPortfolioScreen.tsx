import { useRoute } from '@react-navigation/native';
import { BullionPortfolio } from '@/components/bullions/holdings/BullionPortfolio';
import { Screen } from '@/components/common/Screen';
import type { RouteOf } from '@/services/routeParams';

export function BullionPortfolioScreen() {
  const { params } = useRoute<RouteOf<'BullionPortfolioScreen'>>();
  return (
    <Screen hasHeader>
      <BullionPortfolio productCode={params?.productCode} />
    </Screen>
  );
}
