import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AppState, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { openUrl } from '../openUrl';
import { createPageHistory } from './pageHistory';
import { shareDownload } from './shareDownload';
import { isWebUrl, originOf, parseUrlMessage } from './webUrl';

export interface PageState {
  url: string;
  title: string;
  isLoading: boolean;
}

export interface WebPageHandle {
  /** In the browser this returns to the initial URL. */
  goBack(): void;
  /** Goes to the previous page, or returns false if there is none. In the browser it only returns false. */
  stepBack(): boolean;
  reload(): void;
  /** Native only: browsers can't inject scripts into cross-origin pages. */
  runScript(script: string): void;
}

export interface WebPageProps {
  /** The accessibility label. */
  title: string;
  uri?: string;
  /** Markup to show instead of `uri`. It is isolated from the app: its origin is "null". */
  html?: string;
  /** The origin of `html` on native. */
  baseUrl?: string;
  /**
   * The origins whose messages are accepted. In the browser, URL changes also arrive only as
   * messages from these origins.
   */
  origins?: readonly string[];
  onMessage?(message: string, origin: string): void;
  /** Called at the start and at the end of each navigation. */
  onNavigation?(page: PageState): void;
  /** Return false to block the navigation. In the browser it is called after the URL has loaded. */
  onBeforeLoad?(url: string): boolean;
  /** Runs after a page has loaded; in the browser only with `html`. */
  injectedScript?: string;
  /** Hides the loading view, which on native is an opaque white overlay. */
  hidesLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageHandle>;
  /** This and the following props are native only. */
  userAgent?: string;
  /** Starts without stored cookies. Android does this by clearing all cookies of the app. */
  isPrivate?: boolean;
  /** Lets video and audio start without a tap. */
  allowsAutoplay?: boolean;
  hidesScrollBars?: boolean;
  /** On Android, false shows a page that isn't made for phones at its full size. */
  scalesToFit?: boolean;
  /** Called when a page can't be reached, or ends again and again. Browsers report neither. */
  onLoadError?(): void;
  /**
   * Called just before the page starts over, because the system has ended it to free memory. That
   * happens mostly while the user is in another app.
   */
  onRestart?(): void;
}

/** A page that is too heavy for the phone would otherwise end and start over for ever. */
const RESTART_PAUSE_MS = 10_000;

/** Besides web URLs, the web view can load those that frames inside a page use. */
const isForOtherApp = (url: string) => !isWebUrl(url) && !/^((about|data|blob):|$)/i.test(url);

/** The web view's error page has to be there first, or the page before the right one would return. */
const ERROR_PAGE_MS = 500;

export function WebPage({ ref, ...props }: WebPageProps) {
  const { title, uri, html = '', baseUrl, origins = [], onMessage, onNavigation } = props;
  const view = useRef<WebView<object>>(null);
  const [history] = useState(createPageHistory);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    stepBack() {
      const canStep = history.stepBack();
      if (canStep) view.current?.goBack();
      return canStep;
    },
    reload: () => view.current?.reload(),
    runScript: (script) => view.current?.injectJavaScript(`${script}\n;true`),
  }));

  // The view of a page that the system has ended stays white, and Android forbids its use. The next one
  // waits until the app is in front, or the system might end it as well.
  const [hasEnded, setHasEnded] = useState(false);
  const restartedAt = useRef(0);
  const restart = useEffectEvent(() => {
    if (AppState.currentState === 'background') return;
    if (Date.now() - restartedAt.current < RESTART_PAUSE_MS) return props.onLoadError?.();
    restartedAt.current = Date.now();
    props.onRestart?.();
    history.reset();
    setHasEnded(false);
  });
  useEffect(() => {
    if (!hasEnded) return;
    restart();
    const subscription = AppState.addEventListener('change', () => restart());
    return () => subscription.remove();
  }, [hasEnded]);

  /** Links to other apps are opened externally. */
  const shouldLoad = (url: string): boolean => {
    if (props.onBeforeLoad?.(url) === false) return false;
    if (!isForOtherApp(url)) return true;
    openUrl(url).catch(() => {});
    return false;
  };

  const openWindow = (url: string) => {
    if (shouldLoad(url)) openUrl(url).catch(() => {});
  };

  // A signing that goes on in a new window, or a partner's statement, may need the page's cookies, which
  // a browser lacks. iOS can load it in place of the page.
  const keepsWindows = Platform.OS === 'ios' && uri !== undefined;

  if (hasEnded) return null;
  return (
    <WebView<object>
      ref={view}
      aria-label={title}
      containerStyle={[styles.container, props.style]}
      style={styles.page}
      source={uri && isWebUrl(uri) ? { uri } : { html, baseUrl }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // A script that opens an empty window would leave a white page.
        if (keepsWindows && isTopFrame && url === 'about:blank') return false;
        return shouldLoad(url);
      }}
      // Without a handler, Android would return a link to our own websites to this app.
      onOpenWindow={
        keepsWindows ? undefined : ({ nativeEvent: { targetUrl } }) => openWindow(targetUrl)
      }
      allowsBackForwardNavigationGestures={keepsWindows}
      onFileDownload={({ nativeEvent: { downloadUrl } }) => void shareDownload(downloadUrl)}
      onContentProcessDidTerminate={() => setHasEnded(true)}
      onRenderProcessGone={() => setHasEnded(true)}
      onNavigationStateChange={({ url, title: pageTitle, loading, canGoBack }) => {
        history.note({ url, canGoBack });
        if (!isForOtherApp(url)) onNavigation?.({ url, title: pageTitle, isLoading: loading });
      }}
      onMessage={({ nativeEvent: { data, url } }) => {
        // For a page without an origin Android reports "null", where iOS reports "about:blank".
        const origin = url === 'null' ? url : originOf(url);
        if (!origins.includes(origin) || parseUrlMessage(data, origin)) return;
        onMessage?.(data, origin);
      }}
      // Without a handler the library logs the page's URL, which may hold a token.
      onError={(event) => {
        if (!isForOtherApp(event.nativeEvent.url)) return props.onLoadError?.();
        // Android waits only 250 ms for the answer of `shouldLoad`. Then the web view tries to load the
        // link itself, and its error page takes the place of the page.
        event.preventDefault(); // or the library would show the error, too
        setTimeout(() => view.current?.goBack(), ERROR_PAGE_MS);
      }}
      injectedJavaScript={props.injectedScript && `${props.injectedScript}\n;true`}
      userAgent={props.userAgent}
      incognito={props.isPrivate}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={!props.allowsAutoplay}
      showsVerticalScrollIndicator={!props.hidesScrollBars}
      showsHorizontalScrollIndicator={!props.hidesScrollBars}
      scalesPageToFit={props.scalesToFit}
      startInLoadingState={!props.hidesLoading}
    />
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: 'white' },
  page: { backgroundColor: 'transparent' },
});
