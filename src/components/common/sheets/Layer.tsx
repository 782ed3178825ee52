import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard, type ModalProps, Platform, StyleSheet, View } from 'react-native';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useIsReadable } from '@/hooks/useIsReadable';
import { ToastHost } from '@/platform/toast';
import { ignoreSecondTap } from '@/platform/views/PressShield';
import { QueuedModal } from '@/platform/views/QueuedModal';
import { PageContext } from '../lists/viewport';

interface Props {
  isOpen: boolean;
  /** The layer's accessible name. */
  label: string;
  /** Called on the system back action or Escape. Without it, both are ignored. */
  onBack?(): void;
  animationType?: ModalProps['animationType'];
  /** How long the content takes to slide in, in milliseconds. */
  slideMs?: number;
  /** Set to false for an opaque, full-screen page. */
  transparent?: boolean;
  /**
   * For options, dates and help texts, where a wrong press costs nothing: presses count as soon as
   * the layer has slid in.
   */
  isHarmless?: boolean;
  /** Keeps an open layer above a screen that covers its own. For web pages that can't start over. */
  staysWhenCovered?: boolean;
  children: ReactNode;
}

/** How long a phone takes for its own "slide" animation. */
const SYSTEM_SLIDE_MS = 300;

/** Most double taps are faster, and hardly anybody chooses that quickly. */
const HARMLESS_MS = 300;

/**
 * Android can't tell there whether the keyboard is open. If a field has the focus, scroll views use
 * up the next tap to close it, even in a modal.
 */
const BLURS_FIELDS = Platform.OS === 'android' && Platform.Version < 30;

/**
 * A full-screen modal with its own toast host, since the app's would be hidden behind it. It mounts
 * on opening because browsers stack modals in mount order. Presses don't count until its content can
 * have been read.
 *
 * It is hidden while another screen covers its own, such as one that a link has opened. Its children
 * mount anew when the user returns, so keep in the parent what has to last.
 *
 * On iOS it waits until the previously opened layer has closed. To show a layer on top of an open
 * one, render it among that layer's children.
 */
export function Layer({
  isOpen,
  label,
  onBack,
  animationType = 'none',
  slideMs,
  transparent = true,
  isHarmless = false,
  staysWhenCovered = false,
  children,
}: Props) {
  const isCovered = useIsCovered();
  const [wasVisible, setWasVisible] = useState(false);
  const isVisible = isOpen && (!isCovered || (staysWhenCovered && wasVisible));
  if (isVisible !== wasVisible) setWasVisible(isVisible);

  // Android and browsers uncover the page as soon as the system's closing animation begins. A sheet
  // is open until it has slid out. iOS uncovers the page only when it dismisses the layer.
  useEffect(() => (isVisible ? () => ignoreSecondTap() : undefined), [isVisible]);

  // Before the effects of the content, which may focus a field of its own.
  useLayoutEffect(() => {
    if (BLURS_FIELDS && isVisible) Keyboard.dismiss();
  }, [isVisible]);

  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);
  if (!isMounted) return null;

  return (
    <QueuedModal
      aria-label={label}
      visible={isVisible}
      transparent={transparent}
      // Hidden at once if another screen covers it: iOS ignores the end of an outer layer while a nested
      // one still slides out, and this screen may be removed at any time.
      animationType={isOpen && !isVisible ? 'none' : animationType}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onBack?.()}
      onDismiss={() => {
        setIsMounted(false);
        ignoreSecondTap();
      }}
    >
      <Content
        isVisible={isVisible}
        isHarmless={isHarmless}
        slideMs={slideMs ?? (animationType === 'slide' ? SYSTEM_SLIDE_MS : 0)}
      >
        {children}
      </Content>
      <ToastHost />
    </QueuedModal>
  );
}

interface ContentProps {
  isVisible: boolean;
  isHarmless: boolean;
  slideMs: number;
  children: ReactNode;
}

/** Mounts when the layer is presented, which on iOS may be later than it is opened. */
function Content({ isVisible, isHarmless, slideMs, children }: ContentProps) {
  const isRead = useIsReadable(isVisible, slideMs);
  const isShown = useIsReadable(isVisible, 0, HARMLESS_MS);
  const isReadable = isHarmless ? isShown : isRead;
  return (
    // Receives keyboard focus when the layer opens, instead of the first button.
    <View tabIndex={-1} style={[styles.layer, !isReadable && styles.unread]}>
      {/* A list in here doesn't scroll with the page that opened the layer. */}
      <PageContext value={null}>{children}</PageContext>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  unread: { pointerEvents: 'none' },
});
