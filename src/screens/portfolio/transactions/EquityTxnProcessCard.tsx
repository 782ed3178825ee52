/*
 * Picks the orders that are being processed and shows them in a collapsible box. The filtering
 * happens once at the top, so the count in the title, the cards and the link to the rest all work
 * on the same list. With five such orders the title says "5 orders are processing", two cards
 * follow, and the link reads "+3 orders".
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/common/Card';
import { Collapsible } from '@/components/common/Collapsible';
import { Picture } from '@/components/common/Picture';
import { LinkText } from '@/components/common/text/LinkText';
import { ShortText } from '@/components/common/text/ShortText';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { parseDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { isProcessing, type ShareOrder } from './shareOrders';

/** The orders of unlisted shares that are paid and not processed yet. */
export function EquityTxnProcessCard({
  enhancedTransactions,
}: {
  /**
   * May hold orders in any state. isProcessing checks the status as well as three steps of the
   * timeline, so an order without a timeline is dropped.
   */
  enhancedTransactions: readonly ShareOrder[];
}) {
  return <StatusAccordion transactions={enhancedTransactions.filter(isProcessing)} />;
}

/**
 * Both the slice and the number in the link depend on this, so the cards and the link together
 * account for the whole count.
 */
const SHOWN_COUNT = 2;

function StatusAccordion({ transactions }: { transactions: ShareOrder[] }) {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const count = transactions.length;
  // Has to stay below the hooks: the count can go from zero to more between renders, and React
  // needs the same hooks to run each time.
  if (count === 0) return null;

  return (
    <Collapsible
      title={() => (
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
          {count} {count === 1 ? 'order is processing' : 'orders are processing'}
        </Text>
      )}
      style={[styles.box, { backgroundColor: Color.Fill.secondary[theme] }]}
    >
      {transactions.slice(0, SHOWN_COUNT).map((order, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the shares of a basket can have one order id
        <ProcessingOrder key={`${order.orderId}:${index}`} order={order} />
      ))}
      {count > SHOWN_COUNT && (
        <LinkText
          defaultStyle={TextStyles.Paragraph.Medium.S}
          onPress={() => navigation.navigate('PortScreen', { transactions })}
          style={styles.more}
        >
          +{count - SHOWN_COUNT} orders
        </LinkText>
      )}
    </Collapsible>
  );
}

/**
 * Passed to ShortText as the length, next to a limit of one line.
 */
const MAX_NAME_LENGTH = 20;

function ProcessingOrder({ order }: { order: ShareOrder }) {
  const { theme } = useTheme();
  // The default name covers a missing displayName, but not an empty one. The settlement date is
  // optional too, and without it the divider and the last line are left out. A date such as
  // 03/12/2026 is read month first and shown as "12 Mar 2026"; one that can't be parsed gives
  // "---".
  const {
    logoUrl,
    displayName = MISSING,
    amountBreakup,
    estimatedSettlementDate: settlement,
  } = order;
  return (
    <View
      style={[
        styles.order,
        { backgroundColor: Color.Fill.default[theme], borderColor: Color.Stroke.mid[theme] },
      ]}
    >
      <View style={styles.company}>
        {logoUrl ? (
          <Picture uri={logoUrl} style={styles.logo} />
        ) : (
          <View style={[styles.noLogo, { backgroundColor: Color.Fill.tertiary[theme] }]} />
        )}
        <View style={styles.texts}>
          <ShortText
            role="heading"
            length={MAX_NAME_LENGTH}
            numberOfLines={1}
            defaultStyle={TextStyles.Paragraph.Regular.S}
            color="mid"
          >
            {displayName}
          </ShortText>
          <Text defaultStyle={TextStyles.Title['3XS']}>
            {formatRupees(amountBreakup?.userAmount)}
          </Text>
        </View>
      </View>
      {settlement && (
        <>
          <Divider />
          <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="validation.warning">
            To be fulfilled by {parseDate(settlement, 'MM/DD/YYYY')?.format('DD MMM YYYY') ?? '---'}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: Space.S7, borderRadius: Radius.XL },
  order: {
    gap: Space.S6,
    padding: Space.S7,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: Radius.L,
  },
  company: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 44, height: 44 },
  noLogo: { width: 40, height: 40, borderRadius: Radius.ROUND },
  texts: { flex: 1, gap: Space.S2 },
  more: { alignSelf: 'center' },
});
