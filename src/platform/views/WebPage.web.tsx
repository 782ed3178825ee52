import { createElement, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { addHistoryEntry } from '../hardwareBack.web';
import type { WebPageProps } from './WebPage';
import { isWebUrl, parseUrlMessage } from './webUrl';

/**
 * No top navigation, so a page can't replace the app. `allow-same-origin` is added for URLs only:
 * with it, `html` would run with the app's origin.
 */
const IFRAME_SANDBOX =
  'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** A closing script tag inside the script is escaped, or it would end the element early. */
const withScript = (html: string, script = '') =>
  `${html}<script>${script.replace(/<\/script/gi, '<\\/script')}</script>`;

export function WebPage({ ref, ...props }: WebPageProps) {
  const { title, uri, html, origins = [], onMessage, onNavigation, onBeforeLoad } = props;
  const markup = html === undefined ? undefined : withScript(html, props.injectedScript);
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef({ url: '', title: '' });
  const isOurLoad = useRef(true);
  const [isFirstLoad, setFirstLoad] = useState(true);

  useEffect(() => addHistoryEntry, []);

  useEffect(() => {
    // The parent may pass back the URL that the page reported, which is already loaded.
    if (!uri || !isWebUrl(uri) || uri === page.current.url || !frame.current) return;
    page.current = { url: uri, title: '' };
    isOurLoad.current = true;
    // Setting `src` again would add a history entry that leads back to the old page.
    if (frame.current.src) frame.current.contentWindow?.location.replace(uri);
    else frame.current.src = uri;
  }, [uri]);

  useEffect(() => {
    const { current: iframe } = frame;
    if (markup === undefined || !iframe) return;
    // Chromium may leave the page that follows this one blank, if this one loads before the iframe
    // is visible.
    const observer = new IntersectionObserver(() => {
      observer.disconnect();
      iframe.srcdoc = markup;
    });
    observer.observe(iframe);
    return () => observer.disconnect();
  }, [markup]);

  useEffect(() => {
    const handleMessage = ({ source, origin, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow || !origins.includes(origin)) return;
      if (typeof data !== 'string') return;
      const reported = parseUrlMessage(data, origin);
      if (!reported) return onMessage?.(data, origin);
      if (onBeforeLoad?.(reported.href) === false) return;
      page.current = { url: reported.href, title: reported.title ?? '' };
      onNavigation?.({ ...page.current, isLoading: false });
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  });

  const load = (url: string) => {
    if (!frame.current) return;
    // The load reports this URL, which must not be that of the page being left.
    if (url !== page.current.url) page.current = { url, title: '' };
    isOurLoad.current = true;
    if (url) frame.current.src = url;
    // Re-inserting the iframe forces a reload, even if only the URL fragment differs.
    frame.current.parentElement?.append(frame.current);
  };
  useImperativeHandle(ref, () => ({
    goBack: () => load(uri ?? ''),
    stepBack: () => false,
    reload: () => load(page.current.url),
    runScript: () => {},
  }));

  return (
    <View style={[styles.page, props.style]}>
      {createElement('iframe', {
        ref: frame,
        title,
        sandbox: html === undefined ? `${IFRAME_SANDBOX} allow-same-origin` : IFRAME_SANDBOX,
        // A layer holds back early presses on its own buttons; a page takes time to load anyway.
        style: { flex: 1, border: 0, pointerEvents: 'auto' },
        onLoad() {
          if (markup !== undefined && !frame.current?.srcdoc) return; // the empty iframe
          setFirstLoad(false);
          // The URL is known only for loads that we started; the page reports the others by
          // message.
          if (isOurLoad.current) onNavigation?.({ ...page.current, isLoading: false });
          isOurLoad.current = false;
        },
      })}
      {isFirstLoad && !props.hidesLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
