import { createElement, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPage';
import { isWebAddress, readAnnouncement } from './webAddress';

/** No page may navigate the app away, and one made of `html` may not run as the app itself. */
const ALLOWED =
  'allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox';

/** Inside a document a script may not hold the end of its own tag. */
const withScript = (html: string, script = '') =>
  `${html}<script>${script.replace(/<\/script/gi, '<\\/script')}</script>`;

export function WebPage({ ref, ...props }: WebPageProps) {
  const { title, uri, html, origins = [], onMessage, onNavigation, onBeforeLoad } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef({ url: '', title: '' });
  const isOurLoad = useRef(true);
  const [isFirstLoad, setFirstLoad] = useState(true);

  useEffect(() => {
    // Owners may hand back the address that the page has told them: it is there already.
    if (!uri || !isWebAddress(uri) || uri === page.current.url || !frame.current) return;
    page.current = { url: uri, title: '' };
    isOurLoad.current = true;
    // Setting `src` a second time would add a history entry, and with it a way back to the old page.
    if (frame.current.src) frame.current.contentWindow?.location.replace(uri);
    else frame.current.src = uri;
  }, [uri]);

  useEffect(() => {
    const listen = ({ source, origin, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow || !origins.includes(origin)) return;
      if (typeof data !== 'string') return;
      const told = readAnnouncement(data, origin);
      if (!told) return onMessage?.(data, origin);
      if (onBeforeLoad?.(told.href) === false) return;
      page.current = { url: told.href, title: told.title ?? '' };
      onNavigation?.({ ...page.current, isLoading: false });
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  });

  const load = (url: string) => {
    if (!frame.current) return;
    isOurLoad.current = true;
    if (url) frame.current.src = url;
    // A frame that is put in anew loads anew, even where only the part after "#" differs.
    frame.current.parentElement?.append(frame.current);
  };
  useImperativeHandle(ref, () => ({
    goBack: () => load(uri ?? ''),
    reload: () => load(page.current.url),
    runScript: () => {},
  }));

  return (
    <View style={[styles.page, props.style]}>
      {createElement('iframe', {
        ref: frame,
        title,
        srcDoc: html === undefined ? undefined : withScript(html, props.injectedScript),
        sandbox: html === undefined ? `${ALLOWED} allow-same-origin` : ALLOWED,
        style: { flex: 1, border: 0 },
        onLoad() {
          setFirstLoad(false);
          // Where the page goes by itself only the page can tell.
          if (isOurLoad.current) onNavigation?.({ ...page.current, isLoading: false });
          isOurLoad.current = false;
        },
      })}
      {isFirstLoad && !props.hidesLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
