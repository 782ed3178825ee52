import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

export interface AnimationProps {
  /** The address of an animation file, or what such a file holds. */
  source: string | AnimationObject;
  loop?: boolean;
  /** After the last frame of an animation that doesn't loop. */
  onFinish?(): void;
  /** Without one it fills the box around it. */
  style?: StyleProp<ViewStyle>;
}

/** A vector animation. People who asked for less motion see its last frame only. */
export function Animation({ source, loop = true, onFinish, style }: AnimationProps) {
  const [broken, setBroken] = useState<AnimationProps['source']>();
  const isStill = useReducedMotion();

  return (
    <View style={[styles.box, style]}>
      {isStill !== undefined && source !== broken && (
        <LottieView
          source={typeof source === 'string' ? { uri: source } : source}
          style={styles.box}
          loop={loop}
          autoPlay={!isStill}
          progress={isStill ? 1 : undefined}
          onAnimationLoaded={() => {
            if (isStill && !loop) onFinish?.();
          }}
          onAnimationFinish={(isCancelled) => {
            if (!isCancelled) onFinish?.();
          }}
          onAnimationFailure={() => setBroken(source)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', height: '100%' } });
