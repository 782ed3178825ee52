import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Result } from '@/components/bullions/orders/result';
import { useIsCovered } from '@/hooks/useIsCovered';
import { waitSignedIn } from '@/http/signOutWatch';
import { clearBullionPaymentSession, setPaymentStatus } from '@/store/bullions/bullions';
import { useAppDispatch } from '@/store/store';

const BACK_DELAY_MS = 500;
/** The popup stays open, but many users close the app as soon as they have read it. */
const READING_MS = 3000;
/** Who presses the button sooner has meant the text that was there before. */
const NOTICING_MS = 500;

/**
 * Shows how a purchase, a sale or a SIP has ended. Render `PaymentStatusPopup` with `closeResult`,
 * which leaves the screen. `refresh` reloads what the order has changed: the partner may have needed a
 * moment.
 */
export function useResult(refresh?: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const isClosing = useRef(false);
  const isOpen = useRef(false);
  const hasRead = useRef(false);
  const shownAt = useRef(0);

  /** Resolves once it has been on the screen for its time, or with false if the user has left too soon. */
  async function showResult({ popup }: Result): Promise<boolean> {
    if (!navigation.isFocused() || isClosing.current) return false;
    isOpen.current = true;
    hasRead.current = false;
    shownAt.current = performance.now();
    dispatch(setPaymentStatus({ showPopup: true, ...popup }));
    if (!(await waitSignedIn(READING_MS))) return true; // it is told at the next sign-in
    return hasRead.current || (isOpen.current && navigation.isFocused());
  }

  function takeAway(): void {
    isOpen.current = false;
    refresh?.();
    dispatch(clearBullionPaymentSession());
  }

  // The screen above may have a popup of its own, which would show this result.
  const onCovered = useEffectEvent(() => {
    if (isOpen.current) takeAway();
  });
  useEffect(() => {
    if (isCovered) onCovered();
  }, [isCovered]);

  function closeResult(): void {
    if (isClosing.current) return;
    isClosing.current = true;
    hasRead.current = performance.now() - shownAt.current > NOTICING_MS;
    takeAway();
    // Not `useTimeout`: the refresh may unmount the view that shows the popup.
    setTimeout(() => {
      isClosing.current = false;
      if (navigation.isFocused()) navigation.goBack();
    }, BACK_DELAY_MS);
  }

  return { showResult, closeResult };
}
