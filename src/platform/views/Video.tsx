/*
 * Plays a video inside a `WebPage`, from a small HTML document with either a YouTube frame or a
 * `video` element. The script beside the element posts `buffering` or `done`, which becomes the
 * boolean for `onBuffering`. The base URL and the allowed origin both come from `site`, because
 * messages from another origin would be dropped.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ENVIRONMENTS } from '@/settings/environments';
import { WebPage } from './WebPage';
import { originOf } from './webUrl';
import { youtubeEmbedUrl } from './youtubeEmbedUrl';

export interface VideoProps {
  /** Takes precedence over `url`. */
  youtubeId?: string;
  /** The URL of a video file. */
  url?: string;
  /** Not called for YouTube videos. */
  onBuffering?(isBuffering: boolean): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The ampersand goes first, or the one in `&quot;` would be escaped again and a quote would end up
 * as `&amp;quot;`.
 */
const escapeAttribute = (value: string) => value.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

const youtubeFrame = (id: string) =>
  `<iframe src="${escapeAttribute(youtubeEmbedUrl(id))}" allow="autoplay; encrypted-media; fullscreen"></iframe>`;

/**
 * An error posts `done` as well, so that a file that fails doesn't seem to buffer for ever.
 */
const fileVideo = (
  url: string,
) => `<video src="${escapeAttribute(url)}" controls autoplay playsinline></video>
<script>
  const video = document.querySelector('video');
  const post = (name) => window.ReactNativeWebView.postMessage(name);
  video.onwaiting = () => post('buffering');
  video.onplaying = video.onerror = () => post('done');
</script>`;

/** Plays automatically. */
export function Video({ youtubeId, url = '', onBuffering, style }: VideoProps) {
  // YouTube embeds play only on a page that has an origin.
  const site = ENVIRONMENTS.PROD.web;
  return (
    <WebPage
      title="Video"
      html={`<!doctype html><meta name="viewport" content="width=device-width">
<style>body { margin: 0; background: #000 } iframe, video { border: 0; width: 100vw; height: 100vh }</style>
${youtubeId ? youtubeFrame(youtubeId) : fileVideo(url)}`}
      baseUrl={site}
      allowsAutoplay
      hidesLoading
      origins={[originOf(site)]}
      onMessage={(message) => onBuffering?.(message === 'buffering')}
      style={[{ backgroundColor: 'black' }, style]}
    />
  );
}
