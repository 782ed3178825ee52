import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from '@/components/common/sheets/Sheet';
import { GlobalColors } from '@/theme/tokens';

interface Props {
  isVisible: boolean;
  /** The sheet's accessible name. */
  label: string;
  /** Called after `duration`, unless `autoClose` is off. The parent hides the sheet. */
  handleModalClose?(): void;
  duration?: number;
  autoClose?: boolean;
  children: ReactNode;
}

/** The bottom sheet of the KYC screens. Neither the backdrop nor the back button closes it. */
export function KYCModalContainer({
  isVisible,
  label,
  handleModalClose,
  duration = 4500,
  autoClose = true,
  children,
}: Props) {
  const close = useEffectEvent(() => handleModalClose?.());
  useEffect(() => {
    if (!isVisible || !autoClose) return;
    const timer = setTimeout(() => close(), duration);
    return () => clearTimeout(timer);
  }, [isVisible, autoClose, duration]);

  return (
    <Sheet isOpen={isVisible} label={label} backdrop="#0000004d" style={styles.panel}>
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 335, justifyContent: 'center', backgroundColor: GlobalColors.white },
});
