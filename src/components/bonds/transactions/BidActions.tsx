import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NcdIpoService } from '@/api/NcdIpoService';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { GenericIpoModal } from '@/components/ipo/GenericIpoModal';
import { useAction } from '@/hooks/useAction';
import { errorMessage, isTurnedDown, serverMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showResultToast, showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Space } from '@/theme/tokens';
import { useIsBeingCancelled, whileCancelling } from './runningCancellations';
import { CANCELLED_BID, type ReloadTransactions } from './transactionRules';

interface Props {
  orderId: string;
  /** The application's number. A cancellation ends all of its bids. */
  applicationNo?: string;
  /** The issue's name. */
  issue?: string;
  updateTransactions?: ReloadTransactions;
}

const STATUS_FAILED = 'Something went wrong, unable to get the status of bid';
const CANCEL_FAILED = 'Something went wrong, unable to cancel the bid';
const MAY_BE_CANCELLED =
  'We could not confirm the cancellation. Your bid may have been cancelled: please refresh it before trying again.';

type Cancellation = 'cancelled' | 'unknown' | { refusal: string };

async function requestCancellation(orderId: string): Promise<Cancellation> {
  try {
    const { data } = await NcdIpoService.cancelBid({ orderId });
    if (data.success) return 'cancelled';
    // An empty body neither confirms nor refuses.
    if (data.success === undefined) return 'unknown';
    return { refusal: serverMessage(data) ?? CANCEL_FAILED };
  } catch (error) {
    logFailure('Cancel Bid (Error):', error);
    return isTurnedDown(error) ? { refusal: errorMessage(error, CANCEL_FAILED) } : 'unknown';
  }
}

async function isListedAsCancelled(
  reloading: ReturnType<ReloadTransactions> | undefined,
  id: string,
) {
  const bid = (await reloading)?.find(({ orderId }) => orderId === id);
  return bid?.status === CANCELLED_BID;
}

function showResult(result: Cancellation): void {
  if (result === 'cancelled') showToast('success', 'Bid cancelled!');
  else showToast('error', result === 'unknown' ? MAY_BE_CANCELLED : result.refusal);
}

/** For a user who has left the page of the issue. */
function showLateResult(result: Cancellation, issue: string): void {
  const bid = `Your bid for ${issue}`;
  if (result === 'cancelled') showResultToast('success', `${bid} has been cancelled.`);
  else if (result === 'unknown') {
    showResultToast('error', `${bid} may have been cancelled. Please check your transactions.`);
  } else showResultToast('error', `${bid} was not cancelled: ${result.refusal}`);
}

/** "Cancel" and "Refresh" of an open bid. */
export function BidActions({
  orderId,
  applicationNo = orderId,
  issue = 'this issue',
  updateTransactions,
}: Props) {
  const navigation = use(NavigationContext);
  const isCancelling = useIsBeingCancelled(applicationNo);
  const [isConfirming, setIsConfirming] = useState(false);
  const closeModal = () => setIsConfirming(false);

  const [getBidStatus, isRefreshing] = useAction(() => {
    const options = { fallback: STATUS_FAILED, allowMissingFlag: true };
    const request = requireSuccess(NcdIpoService.getBidStatus({ orderId }), options);
    return request.finally(() => void updateTransactions?.());
  });

  async function cancelBid() {
    const hasSignedOut = watchSignOut();
    let result = await requestCancellation(orderId);
    closeModal();
    if (hasSignedOut()) return;

    const reloading = updateTransactions?.();
    if (result === 'unknown' && (await isListedAsCancelled(reloading, orderId))) {
      result = 'cancelled';
    }
    if (hasSignedOut()) return;
    if (navigation?.isFocused() === false) showLateResult(result, issue);
    else showResult(result);
    await reloading; // until then the other bids of the application look open
  }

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
        action={() => void whileCancelling(applicationNo, cancelBid)}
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
