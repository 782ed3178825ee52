import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NcdIpoService } from '@/api/NcdIpoService';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { GenericIpoModal } from '@/components/ipo/GenericIpoModal';
import { useAction } from '@/hooks/useAction';
import { requireSuccess } from '@/http/requireSuccess';
import { showToast } from '@/platform/toast';
import type { Message } from '@/services/journal/createTeller';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Space } from '@/theme/tokens';
import { cancelApplication, cancellations, useCancellation } from './bidCancellations';
import type { ReloadTransactions } from './transactionRules';

interface Props {
  orderId: string;
  /** The application's number. A cancellation ends all of its bids. */
  applicationNo?: string;
  /** The code of the issue, and its name. */
  assetCode?: string;
  issue?: string;
  updateTransactions?: ReloadTransactions;
}

const STATUS_FAILED = 'Something went wrong, unable to get the status of bid';

/** "Cancel" and "Refresh" of an open bid. */
export function BidActions({
  orderId,
  applicationNo = orderId,
  assetCode = '',
  issue = 'this issue',
  updateTransactions,
}: Props) {
  const navigation = use(NavigationContext);
  const cancellation = useCancellation(applicationNo);
  const isCancelling = cancellation !== undefined && cancellation.stage !== 'unconfirmed';
  const [isConfirming, setIsConfirming] = useState(false);
  const closeModal = () => setIsConfirming(false);

  const [getBidStatus, isRefreshing] = useAction(() => {
    const options = { fallback: STATUS_FAILED, allowMissingFlag: true };
    const request = requireSuccess(NcdIpoService.getBidStatus({ orderId }), options);
    return request.finally(() => void updateTransactions?.());
  });

  async function cancelBid() {
    await cancelApplication({ orderId, applicationNo, assetCode, issue });
    closeModal();
  }

  const present = useEffectEvent(({ type, text, onPage = [text] }: Message) => {
    const reloading = updateTransactions?.();
    if (navigation?.isFocused() === false) return undefined;
    showToast(type, onPage[0]);
    // Until then, only the record knows what has become of the bids.
    return reloading ?? Promise.resolve();
  });
  const id = cancellation?.id;
  useEffect(() => {
    if (id) return cancellations.present(id, (_, message) => present(message));
  }, [id]);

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
        action={() => void cancelBid()}
        loading={isCancelling}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.S5, marginTop: Space.S3 },
  button: { flex: 1, height: 44 },
  cancel: { backgroundColor: GlobalColors['slate-gray'][400] },
  refresh: { backgroundColor: legacyColors.secondary },
});
