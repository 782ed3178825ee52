import type { AnimationItem } from 'lottie-web';
import { createElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnimationProps } from './Animation';

/** The player is large, so it is loaded on first use. */
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/** Fetched here because the player's own loader throws errors that can't be caught. */
async function fetchAnimation(url: string): Promise<unknown> {
  const response = await fetch(url);
  return response.json();
}

const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

export function Animation({ source, loop = true, onFinish, fallback, style }: AnimationProps) {
  const box = useRef<HTMLDivElement>(null);
  const [failedSource, setFailedSource] = useState<AnimationProps['source']>();
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isCancelled = false;

    const play = async () => {
      const [{ default: player }, animationData] = await Promise.all([
        loadPlayer(),
        typeof source === 'string' ? fetchAnimation(source) : structuredClone(source),
      ]);
      if (isCancelled || !box.current) return;
      const reduceMotion = prefersReducedMotion();
      const instance = player.loadAnimation({
        animationData,
        container: box.current,
        loop,
        autoplay: !reduceMotion,
      });
      animation = instance;
      instance.addEventListener('complete', finish);
      if (!reduceMotion) return;
      instance.addEventListener('DOMLoaded', () => {
        instance.goToAndStop(instance.totalFrames - 1, true);
        if (!loop) finish();
      });
    };
    play().catch(() => isCancelled || setFailedSource(source));
    return () => {
      isCancelled = true;
      animation?.destroy();
    };
  }, [source, loop]);

  const hasFailed = source === failedSource;
  return (
    <View style={[styles.box, style]}>
      {hasFailed && fallback}
      {createElement('div', { ref: box, style: hasFailed ? HIDDEN : FILL, 'aria-hidden': true })}
    </View>
  );
}

const FILL = { width: '100%', height: '100%' };
const HIDDEN = { display: 'none' };

const styles = StyleSheet.create({ box: { width: '100%', height: '100%' } });
