import { StyleSheet } from 'react-native';
import type { FdHolding, FdNetWorth } from '@/api/FdService';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card, Divider } from '@/components/common/Card';
import { PageList } from '@/components/common/lists/PageList';
import { Space } from '@/theme/tokens';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { CurrentValue } from '../parts/CurrentValue';
import { HoldingRow } from '../parts/HoldingRow';
import type { SetPortfolioType } from '../portfolioType';

interface Props {
  fdHoldings: readonly FdHolding[];
  fdPortfolio: FdNetWorth;
  setPortfolioType: SetPortfolioType;
}

/** The user's fixed deposits on the overall chip. */
export function OverallFDPortfolioCard({ fdHoldings, fdPortfolio, setPortfolioType }: Props) {
  if (fdHoldings.length === 0) return null;
  const open = () => setPortfolioType('fd');
  return (
    <Card>
      <CurrentValue
        value={formatRupees(fdPortfolio.currentAmount?.amount ?? 0)}
        openLabel="Open fixed deposits"
        onOpen={open}
      />
      <PageList
        data={fdHoldings}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ logoUrl, displayName = MISSING, amount = 0 }) => (
          <HoldingRow
            image={logoUrl}
            name={displayName}
            value={formatRupees(amount, { space: true, style: 'plain' })}
          />
        )}
        estimatedRowHeight={63}
        style={styles.list}
      />
      <Divider />
      <RegularButton size="M" style="secondary" label="View FD portfolio" onPress={open} />
    </Card>
  );
}

const styles = StyleSheet.create({ list: { gap: Space.S7 } });
