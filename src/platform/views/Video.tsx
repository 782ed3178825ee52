import type { StyleProp, ViewStyle } from 'react-native';
import { ENVIRONMENTS } from '@/settings/environments';
import { WebPage } from './WebPage';
import { originOf } from './webAddress';
import { youtubePlayer } from './youtubePlayer';

export interface VideoProps {
  /** Goes before `url`. */
  youtubeId?: string;
  /** The address of a video file. */
  url?: string;
  /** Of a video file only. */
  onBuffering?(isBuffering: boolean): void;
  style?: StyleProp<ViewStyle>;
}

const quoted = (address: string) => address.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

const youtubeFrame = (id: string) =>
  `<iframe src="${quoted(youtubePlayer(id))}" allow="autoplay; encrypted-media; fullscreen"></iframe>`;

const fileVideo = (
  url: string,
) => `<video src="${quoted(url)}" controls autoplay playsinline></video>
<script>
  const video = document.querySelector('video');
  const tell = (name) => window.ReactNativeWebView.postMessage(name);
  video.onwaiting = () => tell('buffering');
  video.onplaying = video.onerror = () => tell('done');
</script>`;

/** Starts playing at once. */
export function Video({ youtubeId, url = '', onBuffering, style }: VideoProps) {
  // YouTube plays only for a page with an address.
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
