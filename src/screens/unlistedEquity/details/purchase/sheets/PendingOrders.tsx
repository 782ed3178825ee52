import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { AlertText } from '@/components/common/text/AlertText';
import { useTimeout } from '@/hooks/useTimeout';
import { copyToClipboard } from '@/services/copyToClipboard';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { parseDate } from '@/utils/dates';
import { formatNumber, MISSING } from '@/utils/figures';

const COPIED_NOTE_MS = 3000;

const creationDate = (createdAt?: string): string =>
  createdAt ? (parseDate(createdAt, 'ISO')?.format('DD MMM YYYY') ?? 'Invalid Date') : 'N/A';

export function PendingOrders({ orders }: { orders: UnlistedTransaction[] }) {
  const [copiedId, setCopiedId] = useState('');
  const startTimer = useTimeout();

  const copy = (orderId: string) =>
    copyToClipboard(orderId, () => {
      setCopiedId(orderId);
      startTimer(() => setCopiedId(''), COPIED_NOTE_MS);
    });

  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
      {orders.map((order, index) => (
        <PendingOrder
          key={order.orderId ?? index}
          order={order}
          isCopied={order.orderId === copiedId}
          onCopy={copy}
        />
      ))}
    </ScrollView>
  );
}

interface OrderProps {
  order: UnlistedTransaction;
  isCopied: boolean;
  onCopy(orderId: string): void;
}

function PendingOrder({ order, isCopied, onCopy }: OrderProps) {
  const { theme } = useTheme();
  const { displayName = MISSING, createdAt, benefits, paymentType, orderId } = order;
  return (
    <View style={[styles.order, { borderBottomColor: Color.Stroke.default[theme] }]}>
      <Text defaultStyle={TextStyles.Paragraph.Semibold.S}>{displayName}</Text>
      <View style={styles.details}>
        <Detail text={creationDate(createdAt)} />
        <Detail text={`₹ ${formatNumber(benefits?.total?.userAmount)}`} />
        {!!paymentType && <Detail text={paymentType.toUpperCase()} />}
        {!!orderId && (
          <View style={styles.copy}>
            <Touchable
              aria-label={`Copy order id ${orderId}`}
              hitSlop={12}
              onPress={() => onCopy(orderId)}
              style={styles.orderId}
            >
              <Icon name="content-copy" size={14} color={Color.Icon.mid[theme]} />
              <Detail text={orderId} />
            </Touchable>
            {isCopied && (
              <View style={[styles.note, { backgroundColor: Color.Fill.inverse.default[theme] }]}>
                <AlertText color="inverse.default" defaultStyle={TextStyles.Compact.Medium.XS}>
                  Copied to clipboard
                </AlertText>
              </View>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

function Detail({ text }: { text: string }) {
  return (
    <Text color="dim" defaultStyle={TextStyles.Paragraph.Regular.XS} style={styles.detail}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 300 },
  order: {
    gap: Space.S3,
    marginHorizontal: Space.S7,
    paddingVertical: Space.S6,
    borderBottomWidth: 1,
  },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Space.S5,
    rowGap: Space.S2,
  },
  detail: { flexShrink: 1 },
  copy: { maxWidth: '100%' },
  orderId: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
  note: {
    position: 'absolute',
    right: 0,
    bottom: 22,
    width: 128,
    alignItems: 'center',
    paddingVertical: Space.S3,
    borderRadius: Radius.S,
  },
});
