/*
 * Shows three referral figures in one card: total rewards in whole rupees, registered friends and
 * pending requests. `Totals` does the formatting and `Total` lays out the finished strings. An
 * insight that is null or undefined counts as 0, so all three entries stay in place.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/common/Card';
import { Figure } from '@/components/common/text/Figure';
import { Space } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';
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
  <Figure
    label={label}
    value={value}
    labelStyle={TextStyles.Compact.Regular.S}
    labelColor="dim"
    valueStyle={TextStyles.Title['2XS']}
    style={styles.total}
  />
);

/**
 * With a basis of 45%, two figures and the gap fit on a line. A third would bring it to 135%, so
 * it wraps and flexGrow stretches it over its own line.
 */
const styles = StyleSheet.create({
  totals: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.S7, columnGap: Space.S6 },
  // Two in a row.
  total: { flexGrow: 1, flexBasis: '45%' },
});
