import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import type { Referrals } from '../programme/useReferrals';

export const Totals = ({ insights }: Pick<Referrals, 'insights'>) => (
  <Card style={styles.totals}>
    <Total
      label="Total Rewards"
      value={formatRupees(insights.totalRewards ?? 0, { decimals: 0 })}
    />
    <Total label="Registered Friends" value={formatNumber(insights.registered ?? 0)} />
    <Total label="Pending Requests" value={formatNumber(insights.pending ?? 0)} />
  </Card>
);

const Total = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.total}>
    <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
      {label}
    </Text>
    <Text defaultStyle={TextStyles.Title['2XS']}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  totals: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.S7, columnGap: Space.S6 },
  // Two in a row.
  total: { flexGrow: 1, flexBasis: '45%', gap: Space.S3 },
});
