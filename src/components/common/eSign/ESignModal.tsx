import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useIsReadable } from '@/hooks/useIsReadable';
import { useRequest } from '@/hooks/useRequest';
import { platformName } from '@/platform/platformName';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { originOf } from '@/platform/views/webUrl';
import { clearCookies } from '@/platform/webData';
import { isESignMessage } from '@/services/digioPages';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { logError } from '@/utils/logError';
import { LogoHeader } from '../headers/LogoHeader';
import { LoadingView } from '../StateViews';
import { PageLayer } from '../sheets/PageLayer';
import { WebPageView } from '../WebPageView';

export interface ESignReport {
  /** Absent if the user closed the view, and empty if the page asked to be closed. */
  digioCallbackUrl?: string;
}

/** A URL that the page loads, and whose result the app requests as well. */
export interface PageCallback<Result> {
  matches(url: string): boolean;
  fetchResult(url: string): Promise<Result>;
}

interface PageProps<Result> {
  /** Read once per showing. */
  uri: string;
  /** The base URL of the host that the page returns to. */
  returnBase: string;
  /** A URL that passes this test is reported instead of loaded. */
  isReturnUrl(url: string): boolean;
  /** Its result is reported. After a failure the page stays, and may reach the URL again. */
  callback?: PageCallback<Result>;
  /** Called once per showing. The parent hides the modal. */
  onClose(report: ESignReport | NoInfer<Result>): void;
}

interface Props<Result> extends PageProps<Result> {
  visible: boolean;
  title?: string;
  /** Shown between the header and the page. */
  children?: ReactNode;
}

/** Digio's signing page for one order, on the full screen. */
export function ESignModal<Result = never>({
  visible,
  title,
  children,
  onClose,
  ...page
}: Props<Result>) {
  const isOpen = visible && page.uri !== '';
  const heading = title || 'Digio eSigning';

  // A second report would follow the order twice, or cancel one that has just been signed.
  const canReport = useRef(false);
  useLayoutEffect(() => {
    canReport.current = isOpen;
  }, [isOpen]);

  function report(result: ESignReport | Result) {
    if (!canReport.current) return;
    canReport.current = false;
    onClose(result);
  }
  const close = () => report({});

  return (
    <PageLayer isOpen={isOpen} label={heading} onBack={close} staysWhenCovered>
      <ClearOfKeyboard style={styles.page}>
        <LogoHeader title={heading} onClose={close} style={styles.header} />
        {children}
        {/* The layer outlasts a showing while it slides out; the page must not. */}
        {isOpen && <SigningPage {...page} onClose={report} />}
      </ClearOfKeyboard>
    </PageLayer>
  );
}

function SigningPage<Result>({
  uri,
  returnBase,
  isReturnUrl,
  callback,
  onClose,
}: PageProps<Result>) {
  const [source] = useState(uri);
  // The page waits for this, or it would start with the previous signing's cookies.
  const cookieReset = useRequest(clearCookies, [], { enabled: platformName === 'ios' });
  const isMounted = useIsMounted();
  // Each URL is seen at the start and at the end of its load.
  const hasRequested = useRef(false);

  function shouldLoad(url: string): boolean {
    if (!isReturnUrl(url)) return true;
    if (!hasRequested.current) onClose({ digioCallbackUrl: url });
    return false;
  }

  function followCallback(url: string) {
    if (hasRequested.current || !callback?.matches(url)) return;
    hasRequested.current = true;
    callback.fetchResult(url).then(
      // A late result must not end the next showing.
      (result) => isMounted.current && onClose(result),
      (error) => {
        hasRequested.current = false;
        logError('GET Handle Redirect URL (Error):', error);
      },
    );
  }

  // A browser's layer doesn't hold back the second tap of a double tap from a web page.
  const isReadable = useIsReadable(true, 0) || Platform.OS !== 'web';

  if (cookieReset.isLoading || !isReadable) return <LoadingView />;
  return (
    <WebPageView
      title="Documents to sign"
      uri={source}
      userAgent={USER_AGENTS.transaction}
      origins={[originOf(source), originOf(returnBase)]}
      onBeforeLoad={shouldLoad}
      // Android doesn't ask before every load, such as that of a posted form.
      onNavigation={({ url }) => shouldLoad(url) && followCallback(url)}
      onMessage={(message) => isESignMessage(message) && onClose({ digioCallbackUrl: '' })}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    margin: Space.S5,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.M,
  },
});
