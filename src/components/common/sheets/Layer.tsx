import { type ReactNode, useState } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';
import { ToastHost } from '@/platform/toast';
import { QueuedModal } from '@/platform/views/QueuedModal';

interface Props {
  isOpen: boolean;
  /** What screen readers call the layer. */
  label: string;
  /** The phone's back action, or Escape. Without it they do nothing. */
  onBack?(): void;
  animationType?: ModalProps['animationType'];
  /** Off for a page that hides what lies under it. */
  transparent?: boolean;
  children: ReactNode;
}

/**
 * A modal over the whole screen that shows toasts too: the app's own would lie under it. Browsers
 * stack modals in the order of mounting, so it mounts when it opens.
 *
 * On iOS it waits until the layer that opened before it has closed. To show a layer over an open one,
 * render it among that one's children.
 */
export function Layer({
  isOpen,
  label,
  onBack,
  animationType = 'none',
  transparent = true,
  children,
}: Props) {
  const [isMounted, setIsMounted] = useState(isOpen);
  if (isOpen && !isMounted) setIsMounted(true);
  if (!isMounted) return null;

  return (
    <QueuedModal
      aria-label={label}
      visible={isOpen}
      transparent={transparent}
      animationType={animationType}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onBack?.()}
      onDismiss={() => setIsMounted(false)}
    >
      {/* Takes the keyboard's focus when the layer opens, in place of its first button. */}
      <View tabIndex={-1} style={styles.layer}>
        {children}
      </View>
      <ToastHost />
    </QueuedModal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
