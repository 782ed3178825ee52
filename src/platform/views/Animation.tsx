import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

export interface AnimationProps {
  /** The URL of a Lottie file, or its parsed JSON. */
  source: string | AnimationObject;
  loop?: boolean;
  /** Called when a non-looping animation ends. */
  onFinish?(): void;
  /** Shown if the file can't be loaded or played. */
  fallback?: ReactNode;
  /** Fills its parent by default. */
  style?: StyleProp<ViewStyle>;
}

/** A Lottie animation. With reduced motion on, only the last frame is shown. */
export function Animation({ source, loop = true, onFinish, fallback, style }: AnimationProps) {
  const [failedSource, setFailedSource] = useState<AnimationProps['source']>();
  const reduceMotion = useReducedMotion();

  return (
    <View style={[styles.container, style]}>
      {source === failedSource && fallback}
      {reduceMotion !== undefined && source !== failedSource && (
        <LottieView
          source={typeof source === 'string' ? { uri: source } : source}
          style={styles.container}
          loop={loop}
          autoPlay={!reduceMotion}
          progress={reduceMotion ? 1 : undefined}
          onAnimationLoaded={() => {
            if (reduceMotion && !loop) onFinish?.();
          }}
          onAnimationFinish={(isCancelled) => {
            if (!isCancelled) onFinish?.();
          }}
          onAnimationFailure={() => setFailedSource(source)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ container: { width: '100%', height: '100%' } });
