import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { showToast } from '@/platform/toast';
import { clearBullionPaymentSession, setPaymentStatus } from '@/store/bullions/bullions';
import type { BullionPaymentStatus } from '@/store/bullions/state';
import { useAppDispatch } from '@/store/store';

export type Result = Omit<BullionPaymentStatus, 'showPopup'>;

const BACK_DELAY_MS = 500;
/** Enough for the longest result. */
const TOAST_LINES = 5;

/**
 * Shows how a purchase, a sale or a SIP has ended. Render `PaymentStatusPopup` with `closeResult`,
 * which leaves the screen. `refresh` reloads what the order changes: at once, and when the user has
 * read the result, since the partner may need a moment.
 */
export function useResult(refresh?: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isClosing = useRef(false);

  function showResult(result: Result): void {
    refresh?.();
    if (navigation.isFocused() && !isClosing.current) {
      dispatch(setPaymentStatus({ showPopup: true, ...result }));
    } else {
      // The user has left, and the popup would be shown by whichever screen has one.
      const type = result.status === 'success' ? 'success' : 'error';
      showToast(type, result.description || result.title, TOAST_LINES);
    }
  }

  function closeResult(): void {
    if (isClosing.current) return;
    isClosing.current = true;
    refresh?.();
    dispatch(clearBullionPaymentSession());
    // Not `useTimeout`: the refresh may unmount the view that shows the popup.
    setTimeout(() => {
      isClosing.current = false;
      if (navigation.isFocused()) navigation.goBack();
    }, BACK_DELAY_MS);
  }

  return { showResult, closeResult };
}
