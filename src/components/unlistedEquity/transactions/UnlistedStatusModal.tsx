import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { Icon } from '@/components/common/Icon';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { Touchable } from '@/components/common/Touchable';
import { AlertText } from '@/components/common/text/AlertText';
import { useFadingNote } from '@/hooks/useFadingNote';
import { copyToClipboard } from '@/services/copyToClipboard';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { StatusTimeline } from './StatusTimeline';
import { timelineSteps } from './timelineSteps';

interface Props {
  transaction: UnlistedTransaction;
  statusModal: boolean;
  setStatusModal(isOpen: boolean): void;
}

const TITLE = 'Transaction Status';
const SHORT_ID_LENGTH = 15;
const NOTE_HOLD_MS = 1500;

export function UnlistedStatusModal({ transaction, statusModal, setStatusModal }: Props) {
  const { unitPrice, units, orderId } = transaction;
  // Not a toggle: a second back press while the sheet slides out would reopen it.
  const close = () => setStatusModal(false);

  return (
    <ClosableSheet
      isOpen={statusModal}
      label={TITLE}
      onClose={close}
      onBack={close}
      header={
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.title}>
          {TITLE}
        </Text>
      }
    >
      <View style={styles.summary}>
        <View style={styles.figures}>
          <Figure label="Price Per Share:" value={unitPrice ? formatRupees(unitPrice) : MISSING} />
          <Figure label="Units:" value={units ?? MISSING} />
        </View>
        <TransactionId orderId={orderId} />
      </View>
      <ScrollView contentContainerStyle={styles.timeline}>
        <StatusTimeline steps={timelineSteps(transaction)} />
      </ScrollView>
    </ClosableSheet>
  );
}

function Figure({ label, value }: { label: string; value: string | number }) {
  return (
    <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.figure}>
      {label} <Text defaultStyle={TextStyles.Compact.Semibold.S}>{value}</Text>
    </Text>
  );
}

function TransactionId({ orderId = '' }: { orderId?: string }) {
  const note = useFadingNote(NOTE_HOLD_MS);
  const copyTransactionId = () => copyToClipboard(orderId, note.show);
  const shortId = orderId ? `${orderId.slice(0, SHORT_ID_LENGTH)}...` : MISSING;

  return (
    <Touchable
      aria-label={`Copy transaction id ${orderId || MISSING}`}
      onPress={copyTransactionId}
      style={styles.id}
    >
      <Figure label="Transaction Id:" value={shortId} />
      {note.isShown ? (
        <Animated.View style={{ opacity: note.opacity }}>
          <AlertText role="status" defaultStyle={TextStyles.Compact.Regular['2XS']} color="mid">
            Copied to clipboard
          </AlertText>
        </Animated.View>
      ) : (
        <Icon name="content-copy" size={16} color="gray" />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 17 },
  summary: {
    marginHorizontal: Space.S7,
    paddingTop: Space.S3,
    borderBottomWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
  },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.S6 },
  figure: { flexShrink: 1 },
  // Tall enough for the note to wrap on a narrow screen without moving the sheet.
  id: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: Space.S5,
    minHeight: 48,
  },
  timeline: { paddingTop: Space.S8, paddingHorizontal: Space.S7 },
});
