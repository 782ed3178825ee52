/*
 * Shows one bullion order as a card of labelled rows, with a button that copies its ID and, once
 * the order is accepted, one that opens its invoice. `TransactionCard` turns the raw fields into
 * text and colours, and `Row` only lays them out. The order must have an ID, which
 * `ListedTransaction` guarantees by its type.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outcomeOnCard } from '@/components/bullions/transactions/orderStatus';
import { ORDER_TIME } from '@/components/bullions/transactions/TransactionRow';
import { Card } from '@/components/common/Card';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useAction } from '@/hooks/useAction';
import { showToast } from '@/platform/toast';
import { copyToClipboard } from '@/services/copyToClipboard';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { capitalize } from '@/utils/text';
import type { ListedTransaction } from './listedTransactions';
import { openInvoice } from './openInvoice';

const ICON_SIZE = 16;

/**
 * The toast is handed over as a callback, so `copyToClipboard` decides when it appears.
 */
const copyId = (id: string) =>
  copyToClipboard(id, () => showToast('success', 'Copied to clipboard'));

export function TransactionCard({ transaction }: { transaction: ListedTransaction }) {
  const { theme } = useTheme();
  const { name, createdAt, status, amount, quantity, orderId } = transaction;
  // A status without an outcome falls back to the default icon colour. The theme is applied
  // further down, where the row gets `statusColour[theme]`.
  const outcome = outcomeOnCard(status);
  const statusColour = outcome ? Color.Icon.validation[outcome] : Color.Icon.default;
  // The text form serves the row, the accessibility label and the clipboard. The invoice request
  // gets `orderId` as it came.
  const id = String(orderId);
  // `openInvoice` logs its failures and shows them in a toast, so the card needs no error state.
  const [downloadInvoice] = useAction(() => openInvoice(orderId));
  // An empty name, status or quantity appears as `MISSING`. The invoice button depends on the word
  // "accepted" anywhere in the status, in upper or lower case, so "Order accepted" has it.
  return (
    <Card style={styles.card}>
      <Text role="heading" defaultStyle={TextStyles.Paragraph.Semibold.M}>
        {name || MISSING}
      </Text>
      <Row label="Date & Time" value={formatDate(createdAt, 'ISO', ORDER_TIME)} />
      <Row label="Status" value={capitalize(status) || MISSING} color={statusColour[theme]} />
      <Row label="Amount" value={formatRupees(amount, { decimals: 3 })} />
      <Row label="Weight" value={quantity || MISSING} />
      <Row label="Transaction ID" value={id} isOneLine>
        <Svg
          icon="clipboard"
          size={ICON_SIZE}
          stroke={Color.Icon.mid[theme]}
          aria-label={`Copy transaction ID ${id}`}
          onPress={() => copyId(id)}
        />
      </Row>
      {status.toLowerCase().includes('accepted') && (
        <Touchable hitSlop={12} onPress={downloadInvoice} style={styles.invoice}>
          <Svg icon="download-02" size={ICON_SIZE} stroke={Color.Icon.mid[theme]} />
          <Text defaultStyle={TextStyles.Paragraph.Medium.S} color="mid">
            Download Invoice
          </Text>
        </Touchable>
      )}
    </Card>
  );
}

/**
 * `color` is a finished colour value for the current theme, unlike the `color` of `Text`, which
 * takes a token name such as "mid".
 */
interface RowProps {
  label: string;
  value: string;
  color?: string;
  isOneLine?: boolean;
  /** After the value. */
  children?: ReactNode;
}

/**
 * A given `color` is applied through `style`, over the "mid" of the text; without it the style
 * entry is false, which React Native ignores. `isOneLine` cuts a long value short instead of
 * wrapping it, which keeps the transaction ID on the same line as its copy icon.
 */
function Row({ label, value, color, isOneLine = false, children }: RowProps) {
  return (
    <View style={styles.row}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.label}>
        {label}
      </Text>
      <View style={styles.value}>
        <Text
          defaultStyle={TextStyles.Compact.Medium.S}
          color="mid"
          numberOfLines={isOneLine ? 1 : undefined}
          style={[styles.text, color !== undefined && { color }]}
        >
          {value}
        </Text>
        {children}
      </View>
    </View>
  );
}

/**
 * Label and value share the width left by the gap as 3 to 5. React Native doesn't shrink items by
 * default, so without `flexShrink` a long ID could push the copy icon out of the row. `alignSelf`
 * keeps the invoice button as wide as its content instead of the whole card.
 */
const styles = StyleSheet.create({
  card: { gap: Space.S6, marginHorizontal: Space.S7 },
  row: { flexDirection: 'row', gap: Space.S5 },
  label: { flex: 3 }, // leaves room for a date and time on the smallest phones
  value: { flex: 5, flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  text: { flexShrink: 1 },
  invoice: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Space.S4 },
});
