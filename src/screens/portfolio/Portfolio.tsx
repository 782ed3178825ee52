import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BullionPortfolio } from '@/components/bullions/holdings/BullionPortfolio';
import { useBullionAccount } from '@/components/bullions/useBullionAccount';
import { ProductTab, type ProductTabProps } from '@/components/home/ProductTab';
import type { TabName } from '@/constants/tabNames';
import { useIsLate } from '@/hooks/useIsLate';
import type { RouteOf } from '@/services/routeParams';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Chips } from './Chips';
import { Bonds } from './pages/Bonds';
import { Deposits } from './pages/Deposits';
import { Overall } from './pages/Overall';
import { Shares } from './pages/Shares';
import type { PortfolioType, SetPortfolioType } from './portfolioType';

/** How long the total waits for all products. */
const SLOW_MS = 3000;

interface Props extends ProductTabProps {
  portfolioType: PortfolioType;
  setPortfolioType: SetPortfolioType;
  setActiveTab(segment: TabName): void;
}

/** What the user holds and has ordered. The parent loads the shares and deposits. */
export function Portfolio({ scrollViewRef, ...props }: Props) {
  const { theme } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: Color.Canvas.alternate[theme] }]}>
      <ProductTab title="Portfolio" scrollViewRef={scrollViewRef}>
        <Chips {...props} />
        <Page {...props} />
      </ProductTab>
    </View>
  );
}

function Page({ portfolioType, setPortfolioType, setActiveTab }: Omit<Props, 'scrollViewRef'>) {
  const { params } = useRoute<RouteOf<'HomeScreen'>>();
  // Loaded here, once for all chips.
  const account = useBullionAccount({ onlyHoldings: true });
  const isSlow = useIsLate(true, SLOW_MS);
  if (portfolioType === 'bullion') {
    return <BullionPortfolio account={account} productCode={params?.productCode} />;
  }
  return (
    <View style={styles.content}>
      {portfolioType === 'overall' && (
        <Overall {...{ account, isSlow, setPortfolioType, setActiveTab }} />
      )}
      {portfolioType === 'unlistedEquities' && <Shares setActiveTab={setActiveTab} />}
      {portfolioType === 'fd' && <Deposits setActiveTab={setActiveTab} />}
      {portfolioType === 'kivo' && <Bonds />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: Space.S9, padding: Space.S7 },
});
