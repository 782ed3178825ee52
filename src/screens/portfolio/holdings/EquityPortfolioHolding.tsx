import { StyleSheet, View } from 'react-native';
import type { UnlistedHolding, UnlistedPortfolio } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card, Divider } from '@/components/common/Card';
import { Space } from '@/theme/tokens';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { CurrentValue } from '../parts/CurrentValue';
import { HoldingRow } from '../parts/HoldingRow';
import { ReturnText } from '../parts/ReturnText';
import type { SetPortfolioType } from '../portfolioType';
import { ListedBadge } from './ListedBadge';
import { formatValue, isListed } from './shareHoldings';

const UNLISTED_COUNT = 3;

interface Props {
  unlistedEquityHoldings: readonly UnlistedHolding[];
  unlistedEquityPortfolio: UnlistedPortfolio;
  setPortfolioType: SetPortfolioType;
}

/** The user's shares on the overall chip: the first unlisted ones and the first listed one. */
export function EquityPortfolioHolding({
  unlistedEquityHoldings,
  unlistedEquityPortfolio,
  setPortfolioType,
}: Props) {
  if (unlistedEquityHoldings.length === 0) return null;
  const unlisted = unlistedEquityHoldings.filter((holding) => !isListed(holding));
  const [listed, ...moreListed] = unlistedEquityHoldings.filter(isListed);
  const { currentMTM = 0, profitInPerc } = unlistedEquityPortfolio.cumulative ?? {};
  const open = () => setPortfolioType('unlistedEquities');

  return (
    <Card>
      <CurrentValue value={formatRupees(currentMTM)} openLabel="Open unlisted shares" onOpen={open}>
        <ReturnText value={profitInPerc} />
      </CurrentValue>
      {unlisted.slice(0, UNLISTED_COUNT).map((holding, index) => (
        <ShareRow key={holding.product?.ISIN ?? index} holding={holding} />
      ))}
      {listed && (
        <>
          <Divider />
          <View style={styles.listed}>
            <ShareRow holding={listed} />
            <ListedBadge />
          </View>
        </>
      )}
      {moreListed.length > 0 && (
        <>
          <Divider />
          <RegularButton
            size="S"
            style="tertiary"
            label={moreListed.length === 1 ? '+1 more share' : `+${moreListed.length} more shares`}
            onPress={open}
          />
        </>
      )}
      {unlisted.length > UNLISTED_COUNT && (
        <RegularButton size="M" style="secondary" label="View shares portfolio" onPress={open} />
      )}
    </Card>
  );
}

function ShareRow({
  holding: { product, currentMTM, profitInPerc },
}: {
  holding: UnlistedHolding;
}) {
  const { logoUrl, displayName = MISSING } = product?.company ?? {};
  return (
    <HoldingRow image={logoUrl} name={displayName} value={formatValue(currentMTM)}>
      <ReturnText value={profitInPerc} format="fixed" />
    </HoldingRow>
  );
}

const styles = StyleSheet.create({ listed: { gap: Space.S5 } });
