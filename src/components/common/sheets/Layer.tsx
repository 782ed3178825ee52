import { type ReactNode, useState } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';
import { ToastHost } from '@/platform/toast';
import { QueuedModal } from '@/platform/views/QueuedModal';
import { PageContext } from '../lists/viewport';

interface Props {
  isOpen: boolean;
  /** The layer's accessible name. */
  label: string;
  /** Called on the system back action or Escape. Without it, both are ignored. */
  onBack?(): void;
  animationType?: ModalProps['animationType'];
  /** Set to false for an opaque, full-screen page. */
  transparent?: boolean;
  children: ReactNode;
}

/**
 * A full-screen modal with its own toast host, since the app's would be hidden behind it. It mounts
 * on opening because browsers stack modals in mount order.
 *
 * On iOS it waits until the previously opened layer has closed. To show a layer on top of an open
 * one, render it among that layer's children.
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
      {/* Receives keyboard focus when the layer opens, instead of the first button. */}
      <View tabIndex={-1} style={styles.layer}>
        {/* A list in here doesn't scroll with the page that opened the layer. */}
        <PageContext value={null}>{children}</PageContext>
      </View>
      <ToastHost />
    </QueuedModal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
