import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NcdIpoService } from '@/api/NcdIpoService';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { GenericIpoModal } from '@/components/ipo/GenericIpoModal';
import { useAction } from '@/hooks/useAction';
import { errorMessage, serverMessage } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import Colors, { Colors as Palette } from '@/theme/palette';
import { Space } from '@/theme/tokens';

interface Props {
  orderId: string;
  updateTransactions?(): unknown;
}

const STATUS_FAILED = 'Something went wrong, unable to get the status of bid';
const CANCEL_FAILED = 'Something went wrong, unable to cancel the bid';

/** "Cancel" and "Refresh" of an open bid. */
export function BidActions({ orderId, updateTransactions }: Props) {
  const [isConfirming, setIsConfirming] = useState(false);
  const closeModal = () => setIsConfirming(false);

  const [getBidStatus, isRefreshing] = useAction(
    async () => {
      await NcdIpoService.getBidStatus({ orderId });
      updateTransactions?.();
    },
    { onError: (error) => showToast('error', errorMessage(error, STATUS_FAILED)) },
  );

  const [cancelBid, isCancelling] = useAction(
    async () => {
      const { data } = await NcdIpoService.cancelBid({ orderId }).finally(closeModal);
      if (data.success) {
        showToast('success', 'Bid cancelled!');
        updateTransactions?.();
      } else if (data.success === false) {
        showToast('error', serverMessage(data) ?? CANCEL_FAILED);
      }
    },
    { onError: (error) => showToast('error', errorMessage(error, CANCEL_FAILED)) },
  );

  return (
    <View style={styles.row}>
      <RegularButton
        size="S"
        label="Cancel"
        disabled={isCancelling}
        showActivityIndicator={isCancelling}
        onPress={() => setIsConfirming(true)}
        buttonStyle={[styles.button, !isCancelling && styles.cancel]}
      />
      <RegularButton
        size="S"
        label="Refresh"
        disabled={isRefreshing}
        showActivityIndicator={isRefreshing}
        onPress={getBidStatus}
        buttonStyle={[styles.button, !isRefreshing && styles.refresh]}
      />
      <GenericIpoModal
        modalType="BID_CANCEL"
        showModal={isConfirming}
        closeModal={closeModal}
        action={cancelBid}
        loading={isCancelling}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.S5, marginTop: Space.S3 },
  button: { flex: 1 },
  cancel: { backgroundColor: Palette['slate-gray'][400] },
  refresh: { backgroundColor: Colors.secondary },
});
