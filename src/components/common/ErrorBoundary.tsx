import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Animated, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { windowHeight } from '@/constants/metrics';
import { timing } from '@/platform/views/motion';
import { QueuedModal } from '@/platform/views/QueuedModal';
import { CrashReportingService } from '@/services/CrashReportingService';
import { ASSET_HOST, WEB_SITE_NAME } from '@/settings/company';
import { Colors } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';

interface Props {
  children: ReactNode;
  /** Called for every failure, before the children get their next try. */
  onError?(): void;
}

interface State {
  hasError: boolean;
  error: Error | null;
}

interface ShelterProps {
  children: ReactNode;
  onError(error: Error, info: ErrorInfo): void;
}

/** What it holds is drawn if it can be; a failure leaves its place empty and is reported. */
class Shelter extends Component<ShelterProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    this.props.onError(error, info);
  }

  override render() {
    return this.state.isBroken ? null : this.props.children;
  }
}

/**
 * Catches what fails while it is drawn, apologises, and draws the app again. Were the app to fail
 * under the sheet too without a shelter, React would remove both and leave a blank screen.
 */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasError: false, error: null };

  /** From the window's height (the sheet lies below the screen) to 0. */
  private readonly offset = new Animated.Value(windowHeight);

  static getDerivedStateFromError(error: Error): State {
    return { hasError: true, error };
  }

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    this.report(error, info);
    // A failure in the first render, or right after "Okay", is no change of `hasError` to react to.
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
        <Shelter onError={this.report}>{this.props.children}</Shelter>
        <QueuedModal transparent visible animationType="none" onRequestClose={() => {}}>
          <Animated.View style={[styles.layer, { transform: [{ translateY: this.offset }] }]}>
            <Apology onClose={this.hidePopup} />
          </Animated.View>
        </QueuedModal>
      </>
    );
  }
}

function Apology({ onClose }: { onClose(): void }) {
  return (
    <View style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.content}>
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
    backgroundColor: Colors.background,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    boxShadow: '0 -8px 32px rgba(14, 15, 23, 0.16)',
  },
  content: { alignItems: 'center', gap: 20, padding: 24, paddingBottom: 32 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600', textAlign: 'center' },
  picture: { alignSelf: 'stretch', height: 130 },
  line: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  site: { fontSize: 14, fontWeight: 'bold', color: Colors.primary },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    padding: 14,
    borderRadius: 8,
    backgroundColor: Colors.secondary,
  },
  buttonText: { fontSize: 16, fontWeight: 'bold', color: Colors.buttonText },
});
