import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { Touchable } from '@/components/common/Touchable';
import { useRequest } from '@/hooks/useRequest';
import { useTimeout } from '@/hooks/useTimeout';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { watchSignOut } from '@/http/signOutWatch';
import { clearCookies } from '@/platform/cookies';
import { platformName } from '@/platform/platformName';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { type PageState, WebPage, type WebPageHandle } from '@/platform/views/WebPage';
import { originOf } from '@/platform/views/webUrl';
import { isESignMessage, isESignReturnUrl, isKycCallbackUrl } from '@/services/digioPages';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { stepStyles } from '../step';
import { type DigioResult, sendCallback } from './digiLocker';
import { FREEZE_SCRIPTS, fallbackCallbackUrl, isExitPage, isSuccessExitPage } from './exitPage';

interface Props {
  show: boolean;
  redirectionURL: string;
  /** May be called again after the user has closed the modal, when a callback is still due. */
  onClose(result: DigioResult): void;
}

const TITLE = 'Upload via DigiLocker';
/** How long the success page gets to open the callback before the app sends it itself. */
const CALLBACK_WAIT_MS = 5000;

/** One DigiLocker request. Mount a new one for each link. */
export function DigioKYCModal({ show, redirectionURL, onClose }: Props) {
  const page = useRef<WebPageHandle>(null);
  const isFrozen = useRef(false);
  const isProcessing = useRef(false);
  const [hasLoadFailed, setHasLoadFailed] = useState(false);
  const startTimer = useTimeout();
  // The page waits for this, or it would start with the previous request's cookies.
  const cookieReset = useRequest(clearCookies, [], { enabled: platformName === 'ios' });

  async function processCallbackUrl(callbackUrl: string) {
    if (isProcessing.current) return;
    isProcessing.current = true;
    const result = await sendCallback(callbackUrl);
    if (!result) return;
    if (!result.digioSuccess) isProcessing.current = false;
    onClose(result);
  }

  function freeze() {
    isFrozen.current = true;
    page.current?.runScript(FREEZE_SCRIPTS[platformName]);
    const hasSignedOut = watchSignOut();
    startTimer(() => {
      if (isProcessing.current || hasSignedOut()) return;
      const callbackUrl = fallbackCallbackUrl(redirectionURL);
      if (callbackUrl) void processCallbackUrl(callbackUrl);
      else onClose({ digioSuccess: true });
    }, CALLBACK_WAIT_MS);
  }

  function shouldLoad(url: string): boolean {
    if (isKycCallbackUrl(url, ZEF_ENDPOINT)) {
      void processCallbackUrl(url);
      return false;
    }
    if (isFrozen.current) return isExitPage(url);
    if (!isESignReturnUrl(url)) return true;
    onClose({ digioCallbackUrl: url });
    return false;
  }

  function handleNavigation({ url }: PageState) {
    if (isSuccessExitPage(url) && !isFrozen.current) freeze();
    if (isKycCallbackUrl(url, ZEF_ENDPOINT)) void processCallbackUrl(url);
  }

  function handleLoadError() {
    // Once the documents are shared, the page is no longer needed and a retry would start over.
    if (!isFrozen.current && !isProcessing.current) setHasLoadFailed(true);
  }

  const close = () => onClose({});

  return (
    <PageLayer isOpen={show} label={TITLE} onBack={close}>
      <ClearOfKeyboard style={styles.page}>
        {/* iOS has no back button, and Digio's pages may not load or offer no way out. */}
        <View style={styles.header}>
          <Text role="heading" defaultStyle={stepStyles.headingText}>
            {TITLE}
          </Text>
          <Touchable aria-label="Close DigiLocker" hitSlop={12} onPress={close}>
            <Icon name="close" size={24} color={GlobalColors['slate-gray'][900]} />
          </Touchable>
        </View>
        {cookieReset.isLoading ? (
          <LoadingView />
        ) : hasLoadFailed ? (
          <FailedView onRetry={() => setHasLoadFailed(false)} />
        ) : (
          <WebPage
            ref={page}
            title="DigiLocker"
            uri={redirectionURL}
            origins={[originOf(redirectionURL), originOf(ZEF_ENDPOINT)]}
            onBeforeLoad={shouldLoad}
            onNavigation={handleNavigation}
            onMessage={(message) => isESignMessage(message) && onClose({ digioCallbackUrl: '' })}
            onLoadError={handleLoadError}
          />
        )}
      </ClearOfKeyboard>
    </PageLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S6,
    paddingHorizontal: Space.S7,
    borderBottomWidth: 1,
    borderBottomColor: GlobalColors.strokeLight,
  },
});
