import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { openUrl } from '../openUrl';
import { isWebAddress, originOf, readAnnouncement } from './webAddress';

export interface PageState {
  url: string;
  title: string;
  isLoading: boolean;
}

export interface WebPageHandle {
  /** In a browser, to the first address. */
  goBack(): void;
  reload(): void;
  /** Phones only: a browser runs nothing in foreign pages. */
  runScript(script: string): void;
}

export interface WebPageProps {
  /** Read out in place of the frame. */
  title: string;
  uri?: string;
  /** Shown in place of an address, apart from the app: its origin is "null". */
  html?: string;
  /** The origin of `html` on phones. */
  baseUrl?: string;
  /** Whose messages are taken. A browser knows of addresses, too, only what these pages tell. */
  origins?: readonly string[];
  onMessage?(message: string, origin: string): void;
  /** Every step of the page to another address, at its start and at its end. */
  onNavigation?(page: PageState): void;
  /** False keeps the page where it is. A browser asks once the address is open already. */
  onBeforeLoad?(url: string): boolean;
  /** Runs when a page has loaded; in a browser only within `html`. */
  injectedScript?: string;
  /** Shows no loading view, which on phones is an opaque white cover. */
  hidesLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageHandle>;
  /** The rest is for phones only. */
  userAgent?: string;
  /** Starts without stored cookies. Android does this by clearing all cookies of the app. */
  isPrivate?: boolean;
  /** Lets video and audio start without a tap. */
  allowsAutoplay?: boolean;
}

/** Frames within a page have such addresses. */
const isInnerAddress = (url: string) => /^(about|data|blob):/i.test(url);

/** A page of the web inside the app. */
export function WebPage({ ref, ...props }: WebPageProps) {
  const { title, uri, html = '', baseUrl, origins = [], onMessage, onNavigation } = props;
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    runScript: (script) => view.current?.injectJavaScript(`${script}\n;true`),
  }));

  /** Links to other apps leave the page. */
  const mayLoad = (url: string): boolean => {
    if (props.onBeforeLoad?.(url) === false) return false;
    if (isWebAddress(url) || isInnerAddress(url)) return true;
    openUrl(url).catch(() => {});
    return false;
  };

  return (
    <WebView
      ref={view}
      aria-label={title}
      containerStyle={[styles.container, props.style]}
      style={styles.page}
      source={uri && isWebAddress(uri) ? { uri } : { html, baseUrl }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      onNavigationStateChange={({ url, title: pageTitle, loading }) =>
        onNavigation?.({ url, title: pageTitle, isLoading: loading })
      }
      onMessage={({ nativeEvent: { data, url } }) => {
        // For a page without an origin Android reports "null", where iOS reports "about:blank".
        const origin = url === 'null' ? url : originOf(url);
        if (!origins.includes(origin) || readAnnouncement(data, origin)) return;
        onMessage?.(data, origin);
      }}
      injectedJavaScript={props.injectedScript && `${props.injectedScript}\n;true`}
      userAgent={props.userAgent}
      incognito={props.isPrivate}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={!props.allowsAutoplay}
      startInLoadingState={!props.hidesLoading}
    />
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: 'white' },
  page: { backgroundColor: 'transparent' },
});
