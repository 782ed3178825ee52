import { useRef, useState } from 'react';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { ClosablePage } from '@/components/common/sheets/ClosablePage';
import { useRequest } from '@/hooks/useRequest';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { platformName } from '@/platform/platformName';
import { type PageState, WebPage, type WebPageHandle } from '@/platform/views/WebPage';
import { originOf } from '@/platform/views/webUrl';
import { clearCookies } from '@/platform/webData';
import { isESignMessage, isESignReturnUrl, isKycCallbackUrl } from '@/services/digioPages';
import { type DigioResult, finishLater, sendCallback } from './digiLocker';
import { FREEZE_SCRIPTS, fallbackCallbackUrl, isExitPage, isSuccessExitPage } from './exitPage';

interface Props {
  show: boolean;
  redirectionURL: string;
  /** May be called again after the user has closed the modal or the wizard: a callback may be due. */
  onClose(result: DigioResult): void;
}

/** How long the success page gets to open the callback before the app sends it itself. */
const CALLBACK_WAIT_MS = 5000;

/** One DigiLocker request. Mount a new one for each link. */
export function DigioKYCModal({ show, redirectionURL, onClose }: Props) {
  const page = useRef<WebPageHandle>(null);
  const isFrozen = useRef(false);
  const isProcessing = useRef(false);
  const [hasLoadFailed, setHasLoadFailed] = useState(false);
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
    finishLater(() => {
      if (isProcessing.current) return;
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

  return (
    // iOS has no back button, and Digio's pages may not load or offer no way out.
    <ClosablePage
      isOpen={show}
      onClose={() => onClose({})}
      title="Upload via DigiLocker"
      staysWhenCovered
    >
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
    </ClosablePage>
  );
}
