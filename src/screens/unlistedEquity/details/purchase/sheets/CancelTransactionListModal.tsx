import { StyleSheet, View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { fitLineBreaks } from '@/constants/metrics';
import { useLastShown } from '@/hooks/useShowing';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { PendingOrders } from './PendingOrders';

interface Props {
  isVisible: boolean;
  data: UnlistedTransaction[];
  ownsShares: boolean;
  isCancelling: boolean;
  canceltransaction(): void;
  /** Goes on without cancelling. */
  investButtonAction(): void;
  onClose(): void;
}

export function CancelTransactionListModal({
  isVisible,
  data,
  ownsShares,
  isCancelling,
  canceltransaction,
  investButtonAction,
  onClose,
}: Props) {
  const { theme } = useTheme();
  const orders = useLastShown(isVisible, data);
  const isOwner = useLastShown(isVisible, ownsShares);
  return (
    <ClosableSheet isOpen={isVisible} label="Pending transactions" onClose={onClose}>
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.title}>
        {fitLineBreaks(
          isOwner
            ? 'Would you like to cancel\nthe pending transaction?'
            : 'To unlock your first transaction\nbenefit, please cancel the pending\ntransaction',
        )}
      </Text>
      <View style={[styles.band, { backgroundColor: Color.Fill.inverse.secondary[theme] }]}>
        <Text color="inverse.default" defaultStyle={TextStyles.Paragraph.Semibold.XL}>
          {`Pending transaction (${orders.length})`}
        </Text>
      </View>
      <PendingOrders orders={orders} />
      <View style={styles.actions}>
        <RegularButton
          size="M"
          label="Cancel all"
          showActivityIndicator={isCancelling}
          disabled={isCancelling}
          onPress={canceltransaction}
        />
        {/* An order placed while the cancellation is under way could be cancelled with the rest. */}
        <RegularButton
          size="M"
          style="secondary"
          label={isOwner ? 'Proceed' : 'Proceed without benifits'}
          disabled={isCancelling}
          onPress={investButtonAction}
        />
      </View>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: Space.S7, paddingHorizontal: Space.S6, textAlign: 'center' },
  band: { paddingVertical: Space.S3, paddingHorizontal: Space.S7 },
  actions: { gap: Space.S6, paddingTop: Space.S7, paddingHorizontal: Space.S7 },
});
