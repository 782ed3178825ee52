import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { CopyOrderIdButton } from '@/components/common/buttons/CopyOrderIdButton';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { startCase } from '@/utils/text';
import { getTransactionStatusColor } from './transactionRules';
import { UnlistedStatusModal } from './UnlistedStatusModal';

export interface OrderCardProps {
  transaction: UnlistedTransaction;
  /** The card's position in its list. */
  index: number;
  /** "basket" is for a member of a basket order, whose id isn't shown. */
  type?: 'basket';
  /** Shown on the right of the name. */
  action?: ReactNode;
}

/** `TransactionCard` without the breakup sheet, so that the sheet itself can list it. */
export function OrderCard({ transaction, index, type, action }: OrderCardProps) {
  const { displayName, createdAt, txnType, amountBreakup, units, orderId } = transaction;
  const amount = amountBreakup?.userAmount;

  return (
    <View style={[styles.card, index === 0 && styles.first]}>
      <View style={[styles.row, styles.head]}>
        <Text defaultStyle={TextStyles.Title['3XS']} style={styles.name}>
          {displayName || MISSING}
        </Text>
        {action}
      </View>
      <Row label="Date - Time">
        <Value>{createdAt && formatDate(createdAt, 'ISO', 'DD MMM YYYY, hh:mm A')}</Value>
      </Row>
      <Row label="Transaction Type">
        <Value>{startCase(txnType || 'purchase')}</Value>
      </Row>
      <Row label="Status">
        <Status transaction={transaction} />
      </Row>
      <Row label="Amount">
        <Value>{amount ? formatRupees(amount) : MISSING}</Value>
      </Row>
      <Row label="Units">
        <Value>{units ?? MISSING}</Value>
      </Row>
      {type !== 'basket' && (
        <Row label="Transaction Id">
          <CopyOrderIdButton orderId={orderId || MISSING}>
            <Value>{orderId || MISSING}</Value>
          </CopyOrderIdButton>
        </Row>
      )}
    </View>
  );
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.label}>
        {label}
      </Text>
      {children}
    </View>
  );
}

function Value({ color, children }: { color?: string; children: ReactNode }) {
  return (
    <Text
      defaultStyle={TextStyles.Compact.Medium.S}
      color="mid"
      style={[styles.value, color !== undefined && { color }]}
    >
      {children}
    </Text>
  );
}

function Status({ transaction }: { transaction: UnlistedTransaction }) {
  // Undefined until first opened, so that a long list doesn't mount a sheet for every card.
  const [statusModal, setStatusModal] = useState<boolean>();
  const { status, timeline = {} } = transaction;
  const label = status ? startCase(status) : MISSING;
  const color = getTransactionStatusColor(status);
  const value = <Value color={color}>{label}</Value>;
  if (Object.keys(timeline).length === 0) return value;

  return (
    <>
      <Touchable
        aria-label={`Status: ${label}`}
        hitSlop={10}
        onPress={() => setStatusModal(true)}
        style={styles.control}
      >
        {value}
        <Icon name="chevron-down" size={18} color={color} />
      </Touchable>
      {statusModal !== undefined && (
        <UnlistedStatusModal
          transaction={transaction}
          statusModal={statusModal}
          setStatusModal={setStatusModal}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Space.S5,
    marginHorizontal: Space.S7,
    marginBottom: Space.S7,
    padding: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.XL,
    borderColor: Color.Stroke.default.LIGHT,
  },
  first: { marginTop: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  head: { marginBottom: Space.S3 },
  name: { flex: 1, paddingRight: Space.S6 },
  label: { flexShrink: 0 },
  value: { flexShrink: 1, minWidth: 0, paddingLeft: Space.S5, textAlign: 'right' },
  control: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Space.S3 },
});
