import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Animated, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { windowHeight } from '@/constants/metrics';
import { timing } from '@/platform/views/motion';
import { QueuedModal } from '@/platform/views/QueuedModal';
import { CrashReportingService } from '@/services/CrashReportingService';
import { ASSET_HOST, WEB_SITE_NAME } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';

interface Props {
  children: ReactNode;
  /** Called for every error, before the children are rendered again. */
  onError?(): void;
}

interface State {
  hasError: boolean;
  error: Error | null;
}

interface SilentBoundaryProps {
  children: ReactNode;
  onError(error: Error, info: ErrorInfo): void;
}

/** Reports an error in its children and renders nothing in their place. */
class SilentBoundary extends Component<SilentBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    this.props.onError(error, info);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/**
 * Catches render errors, shows an error sheet and renders the app again behind it. That second
 * render needs its own boundary: if it failed too, React would unmount the sheet with it and leave
 * a blank screen.
 */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasError: false, error: null };

  /** The sheet's vertical offset: from the window height (off screen) to 0. */
  private readonly offset = new Animated.Value(windowHeight);

  static getDerivedStateFromError(error: Error): State {
    return { hasError: true, error };
  }

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    this.report(error, info);
    // Not on a `hasError` change: there is none in the first render, or right after "Okay".
    this.showPopup();
  }

  private readonly report = (error: Error, info: ErrorInfo) => {
    CrashReportingService.reportError(error, info);
    this.props.onError?.();
  };

  showPopup = () => this.slide(0).start();

  hidePopup = () =>
    this.slide(windowHeight).start(({ finished }) => finished && this.resetErrorBoundary());

  resetErrorBoundary = () => this.setState({ hasError: false, error: null });

  private slide(toValue: number) {
    return timing(this.offset, { toValue, duration: 600 });
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <>
        <SilentBoundary onError={this.report}>{this.props.children}</SilentBoundary>
        <QueuedModal transparent visible animationType="none" onRequestClose={() => {}}>
          <Animated.View style={[styles.layer, { transform: [{ translateY: this.offset }] }]}>
            <ErrorSheet onClose={this.hidePopup} />
          </Animated.View>
        </QueuedModal>
      </>
    );
  }
}

function ErrorSheet({ onClose }: { onClose(): void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.sheet}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: 32 + bottom }]}
      >
        <TextComponent style={styles.title}>
          {"Sorry, something went wrong\nand we're looking into it."}
        </TextComponent>
        <Image
          source={{ uri: `${ASSET_HOST}app/images/icons/app-crash.png` }}
          resizeMode="contain"
          style={styles.picture}
        />
        <TextComponent style={styles.line}>
          You can visit <TextComponent style={styles.site}>{WEB_SITE_NAME}</TextComponent> or try
          again later.
        </TextComponent>
        <Pressable role="button" onPress={onClose} style={styles.button}>
          <TextComponent style={styles.buttonText}>Okay</TextComponent>
        </Pressable>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '80%',
    backgroundColor: legacyColors.background,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    boxShadow: '0 -8px 32px rgba(14, 15, 23, 0.16)',
  },
  content: { alignItems: 'center', gap: 20, padding: 24 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600', textAlign: 'center' },
  picture: { alignSelf: 'stretch', height: 130 },
  line: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  site: { fontSize: 14, fontWeight: 'bold', color: legacyColors.primary },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    padding: 14,
    borderRadius: 8,
    backgroundColor: legacyColors.secondary,
  },
  buttonText: { fontSize: 16, fontWeight: 'bold', color: legacyColors.buttonText },
});
