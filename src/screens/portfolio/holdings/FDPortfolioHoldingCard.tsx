import { StyleSheet, View } from 'react-native';
import type { FdHolding } from '@/api/FdService';
import { Card, Divider } from '@/components/common/Card';
import { PageList } from '@/components/common/lists/PageList';
import { Picture } from '@/components/common/Picture';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { CardFigure } from './CardFigure';
import { formatMonths } from './formatMonths';

/** The user's fixed deposits, each on a card of its own. */
export function FDPortfolioHoldingCard({ fdHoldings }: { fdHoldings: readonly FdHolding[] }) {
  if (fdHoldings.length === 0) return null;
  return (
    <PageList
      data={fdHoldings}
      keyExtractor={(_, index) => String(index)}
      renderItem={(deposit) => <DepositCard deposit={deposit} />}
      estimatedRowHeight={240}
      style={styles.list}
    />
  );
}

function DepositCard({ deposit }: { deposit: FdHolding }) {
  const { theme } = useTheme();
  const { displayName = MISSING, logoUrl, amount, maturity, tenure } = deposit;
  const valueStyle = TextStyles.Paragraph.Regular.M;
  return (
    <Card>
      <View style={styles.row}>
        {logoUrl && (
          <Picture
            uri={logoUrl}
            style={[styles.logo, { borderColor: Color.Stroke.default[theme] }]}
          />
        )}
        <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.name}>
          {displayName}
        </Text>
      </View>
      <Divider />
      <View style={styles.row}>
        <CardFigure
          label="INVESTED"
          value={formatRupees(amount || undefined, { space: true, style: 'plain' })}
          valueStyle={valueStyle}
        />
        <CardFigure
          label="Maturity Date"
          value={formatDate(maturity, 'ISO', 'Do MMM YYYY')}
          valueStyle={valueStyle}
        />
      </View>
      <View style={styles.row}>
        <CardFigure label="Tenure" value={formatMonths(tenure)} valueStyle={valueStyle} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.S7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 56, height: 56, borderWidth: 1, borderRadius: Radius.M },
  name: { flex: 1 },
});
