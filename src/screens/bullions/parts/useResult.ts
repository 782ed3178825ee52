import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { type Result, tellResult } from '@/components/bullions/orders/tellResult';
import { clearBullionPaymentSession, setPaymentStatus } from '@/store/bullions/bullions';
import { useAppDispatch } from '@/store/store';

const BACK_DELAY_MS = 500;

/**
 * Shows how a purchase, a sale or a SIP has ended. Render `PaymentStatusPopup` with `closeResult`,
 * which leaves the screen. `refresh` reloads what the order changes: at once, and when the user has
 * read the result, since the partner may need a moment.
 */
export function useResult(refresh?: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isClosing = useRef(false);

  async function showResult(result: Result): Promise<void> {
    refresh?.();
    if (navigation.isFocused() && !isClosing.current) {
      dispatch(setPaymentStatus({ showPopup: true, ...result }));
    } else {
      // The user has left, and the popup would be shown by whichever screen has one.
      await tellResult(result);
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
