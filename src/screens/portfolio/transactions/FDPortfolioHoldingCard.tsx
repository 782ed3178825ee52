/*
 * Fills the shared LatestTransactions card with bookings of fixed deposits. Each booking becomes a
 * TransactionRow with its tenure as the note and its status as a badge; a pending one also gets a
 * notice and a button that opens the user's pending deposits. "See all" must pass the type "fd",
 * because PortScreen falls back to unlisted shares without it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { FdTransaction } from '@/api/FdService';
import { Badge } from '@/components/common/Badge';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { openOwnDeposits } from '@/services/portfolioLoads';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { LatestTransactions } from './LatestTransactions';
import { TransactionRow } from './TransactionRow';
import { depositStatus, formatTenure } from './transactionRules';

/** The latest bookings of fixed deposits. */
export function FDPortfolioHoldingCard({ transactions }: { transactions: FdTransaction[] }) {
  const navigation = useNavigation();
  return (
    <LatestTransactions
      transactions={transactions}
      renderRow={(booking) => <Booking booking={booking} />}
      onSeeAll={() => navigation.navigate('PortScreen', { type: 'fd', transactions })}
    />
  );
}

/**
 * No type is passed to the row, so its top line holds just the icon and the date.
 */
function Booking({ booking }: { booking: FdTransaction }) {
  const { createdAt, displayName, amount, status } = booking;
  // A status that depositStatus doesn't know gives no icon and an empty label. The comparison with
  // "pending" below uses the same lower-case spelling as that function, so the two have to change
  // together.
  const { icon, variant, label } = depositStatus(status);
  return (
    <TransactionRow
      icon={icon}
      createdAt={createdAt}
      name={displayName}
      note={`Tenure: ${formatTenure(booking)}`}
      amount={amount}
    >
      <Badge size="S" style="subtle" variant={variant} label={label} badgeStyle={styles.pill} />
      {status === 'pending' && (
        <View style={styles.pending}>
          <Text
            defaultStyle={TextStyles.Paragraph.Regular.XS}
            color="validation.warning"
            style={styles.notice}
          >
            Your purchase is pending.
          </Text>
          <RegularButton
            size="S"
            style="secondary"
            label="Retry"
            onPress={() => openOwnDeposits('PENDING')}
          />
        </View>
      )}
    </TransactionRow>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start' },
  pending: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  notice: { flex: 1 },
});
