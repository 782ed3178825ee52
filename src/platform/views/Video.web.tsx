/*
 * Plays a video in the browser with plain DOM elements: a frame if there is a `youtubeId`,
 * otherwise a `video` element, whose events report the buffering directly.
 */
import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoProps } from './Video';
import { youtubeEmbedUrl } from './youtubeEmbedUrl';

/**
 * Without `minHeight: 0` a flex item wouldn't shrink below the height of its content.
 */
const FILL = { flex: 1, minHeight: 0, border: 0, background: '#000' };

export function Video({ youtubeId, url, onBuffering, style }: VideoProps) {
  // Also used for errors, after which no `playing` event may come to end the buffering.
  const stopBuffering = () => onBuffering?.(false);
  return (
    <View style={[styles.box, style]}>
      {youtubeId
        ? createElement('iframe', {
            title: 'Video',
            src: youtubeEmbedUrl(youtubeId),
            allow: 'autoplay; encrypted-media; fullscreen',
            referrerPolicy: 'strict-origin-when-cross-origin',
            style: FILL,
          })
        : createElement('video', {
            src: url,
            controls: true,
            autoPlay: true,
            onWaiting: () => onBuffering?.(true),
            onPlaying: stopBuffering,
            onError: stopBuffering,
            style: FILL,
          })}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 } });
