import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BullionsService } from '@/api/BullionsService';
import { FailedView } from '@/components/common/StateViews';
import { Svg } from '@/components/common/Svg';
import { showAlert } from '@/platform/alert';
import { openLink } from '@/platform/links';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { WebPage } from '@/platform/views/WebPage';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { isAppLink, mandatePage, parseMessage, paymentStatusOf } from './checkout/mandatePage';

interface Props {
  /** The gateway's session. */
  sessionId?: string;
  subscriptionId?: string;
  /** Called once. The status is the gateway's, in lower case. */
  onPaymentComplete?(outcome: {
    paymentStatus: string;
    subscriptionId: string;
    sessionId: string;
  }): void;
  /** Called when the user gives up. Returns to the previous screen by default. */
  onClose?(): void;
}

function createEnd() {
  let end = () => {};
  const hasEnded = new Promise<void>((resolve) => {
    end = resolve;
  });
  return { end, hasEnded };
}

/** The gateway's checkout, in which the user approves the debits of a new SIP. */
export function CashfreePaymentScreen({
  sessionId = '',
  subscriptionId = '',
  onPaymentComplete,
  onClose,
}: Props) {
  const { theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const [hasFailed, setHasFailed] = useState(false);
  const hasReported = useRef(false);
  const partnerBase = BullionsService.getWebEndPoint();

  const close = onClose ?? navigation.goBack;

  const [{ end, hasEnded }] = useState(createEnd);
  useEffect(() => end, [end]);

  function askToClose() {
    const buttons = [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Confirm', style: 'destructive', onPress: close },
    ] as const;
    // The question must not lie over the result.
    showAlert('', 'Are you sure you want to cancel this transaction?', [...buttons], {
      closeWhen: hasEnded,
    });
  }

  function shouldLoad(url: string): boolean {
    if (isAppLink(url)) {
      void openLink(url);
      return false;
    }
    const paymentStatus = paymentStatusOf(url, subscriptionId, partnerBase);
    if (paymentStatus === undefined) return true;
    if (!hasReported.current) {
      hasReported.current = true;
      onPaymentComplete?.({ paymentStatus, subscriptionId, sessionId });
    }
    return false;
  }

  function handleMessage(message: string) {
    const { type, href } = parseMessage(message);
    if (type === 'SDK_LOAD_ERROR' || type === 'PAYMENT_ERROR') setHasFailed(true);
    // In the browser, pages report the links to other apps that they open.
    else if (type === 'address' && typeof href === 'string') shouldLoad(href);
  }

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ClearOfKeyboard style={styles.content}>
        <View style={{ paddingTop: top, backgroundColor: Color.Fill.brand.primary[theme] }}>
          <View style={styles.bar}>
            <Svg
              icon="x-close"
              stroke={Color.Stroke.static['always-white-strong'][theme]}
              onPress={askToClose}
            />
          </View>
        </View>
        {hasFailed ? (
          <FailedView onRetry={() => setHasFailed(false)} />
        ) : (
          <WebPage
            title="Payment Checkout"
            html={mandatePage(sessionId, partnerBase)}
            origins={['null']}
            onBeforeLoad={shouldLoad}
            // Android doesn't ask before every load, such as that of a posted form.
            onNavigation={({ url }) => shouldLoad(url)}
            onMessage={handleMessage}
            onLoadError={() => setHasFailed(true)}
            // The user may have approved the debits in another app, and must not be asked to do so again.
            onRestart={close}
          />
        )}
      </ClearOfKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { flex: 1 },
  bar: { alignItems: 'flex-end', padding: Space.S7 },
});
