import type { AnimationItem } from 'lottie-web';
import { createElement, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnimationProps } from './Animation';

/** Large, so it comes with the first animation that is shown. */
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/** The player's own reading of a file throws where nobody can catch it. */
async function readFile(address: string): Promise<unknown> {
  const answer = await fetch(address);
  return answer.json();
}

const wantsLessMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

export function Animation({ source, loop = true, onFinish, style }: AnimationProps) {
  const box = useRef<HTMLDivElement>(null);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;

    const play = async () => {
      const [{ default: player }, animationData] = await Promise.all([
        loadPlayer(),
        typeof source === 'string' ? readFile(source) : structuredClone(source),
      ]);
      if (isGone || !box.current) return;
      const isStill = wantsLessMotion();
      const playing = player.loadAnimation({
        animationData,
        container: box.current,
        loop,
        autoplay: !isStill,
      });
      animation = playing;
      playing.addEventListener('complete', finish);
      if (!isStill) return;
      playing.addEventListener('DOMLoaded', () => {
        playing.goToAndStop(playing.totalFrames - 1, true);
        if (!loop) finish();
      });
    };
    play().catch(() => {}); // its place stays empty
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source, loop]);

  return (
    <View style={[styles.box, style]}>
      {createElement('div', { ref: box, style: FILL, 'aria-hidden': true })}
    </View>
  );
}

const FILL = { width: '100%', height: '100%' };

const styles = StyleSheet.create({ box: { width: '100%', height: '100%' } });
