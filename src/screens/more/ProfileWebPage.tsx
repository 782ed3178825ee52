import { useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useTimeout } from '@/hooks/useTimeout';
import { getWebEndPoint } from '@/http/endPoint';
import { isUnderBaseUrl } from '@/http/ownHosts';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/openUrl';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { type PageState, WebPage, type WebPageHandle } from '@/platform/views/WebPage';
import { isWebUrl, originOf } from '@/platform/views/webUrl';
import { parseGoBack } from '@/services/webApp';
import { WHATSAPP_SHORT_LINK } from '@/settings/vendors';
import { Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';

/** A page that is restored from the history may never report the end of its load. */
const STEP_BACK_MS = 1000;

function shouldLoad(url: string): boolean {
  // Android's web view can't show a PDF, and would download it.
  if (Platform.OS === 'android' && url.endsWith('.pdf')) {
    openUrl(url).catch(() => {});
    return false;
  }
  if (!url.startsWith('whatsapp://') && !isUnderBaseUrl(url, WHATSAPP_SHORT_LINK)) return true;
  openUrl(url).catch(() =>
    showAlert('WhatsApp not installed', 'Please install WhatsApp to use this feature.'),
  );
  return false;
}

interface Props {
  title: string;
  /** Read once per mount. */
  launchUrl: string;
  /** The page asks to return to the app. `destination` is empty if it names none. */
  onLeave(destination: string): void;
  onLoadError(): void;
}

/** A page of the web app whose PDFs and WhatsApp links open in other apps. */
export function ProfileWebPage({ title, launchUrl, onLeave, onLoadError }: Props) {
  const page = useRef<WebPageHandle>(null);
  const isOpeningPdf = useRef(false);
  const [uri, setUri] = useState(launchUrl);
  const [isLoading, setIsLoading] = useState(true);
  const startTimeout = useTimeout();

  async function openPdf(url: string) {
    // One load can be reported twice, and a second step back would leave the page as well.
    if (isOpeningPdf.current) return;
    isOpeningPdf.current = true;
    await openUrl(url).catch(() => {});
    isOpeningPdf.current = false;
    page.current?.goBack();
    startTimeout(() => setIsLoading(false), STEP_BACK_MS);
  }

  function followPage({ url, isLoading: isPageLoading }: PageState) {
    setIsLoading(isPageLoading);
    if (!isWebUrl(url)) return;
    if (url.endsWith('.pdf') && !isPageLoading) void openPdf(url);
    else setUri(url);
  }

  function handleMessage(message: string) {
    const request = parseGoBack(message);
    if (request) onLeave(request.data);
  }

  return (
    <ClearOfKeyboard automaticOffset style={styles.page}>
      {isLoading && <Text style={styles.loading}>Loading...</Text>}
      <WebPage
        ref={page}
        title={title}
        uri={uri}
        isPrivate
        userAgent={USER_AGENTS.page}
        // Whichever page is shown may send the user back: that message only navigates.
        origins={[originOf(getWebEndPoint() ?? ''), originOf(uri)]}
        onBeforeLoad={shouldLoad}
        onNavigation={followPage}
        onMessage={handleMessage}
        onLoadError={onLoadError}
        // A private page loses its sign-in.
        onRestart={() => setUri(launchUrl)}
      />
    </ClearOfKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { padding: Space.S5, textAlign: 'center' },
});
