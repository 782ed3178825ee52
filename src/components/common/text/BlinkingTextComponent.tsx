import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle } from 'react-native';
import { useIsCovered } from '@/hooks/useIsCovered';
import { timing } from '@/platform/views/motion';
import { useReducedMotion } from '@/platform/views/useReducedMotion';
import { Text } from '@/theme/typography';

interface Props {
  inputText?: string;
  /** The duration of each fade, in milliseconds. Changes after mount are ignored. */
  duration: number;
  inputStyle?: StyleProp<TextStyle>;
}

/** One cycle, measured in fades: it fades in, stays for half a fade, and fades out. */
const CYCLE = 2.5;
const OPACITY = { inputRange: [0, 1, 1.5, CYCLE], outputRange: [0, 1, 1, 0] };

export function BlinkingTextComponent({ inputText, duration, inputStyle }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  const [fadeMs] = useState(duration);
  const isCovered = useIsCovered();
  const isMotionReduced = useReducedMotion();
  const isStill = isCovered || isMotionReduced === true;

  useEffect(() => {
    progress.setValue(isStill ? 1 : 0);
    if (isStill) return;
    // Unlike a sequence, a single animation loops on the native side.
    const loop = Animated.loop(
      timing(progress, { toValue: CYCLE, duration: CYCLE * fadeMs, easing: Easing.linear }),
    );
    loop.start();
    return loop.stop;
  }, [progress, fadeMs, isStill]);

  return (
    <Animated.View style={{ opacity: progress.interpolate(OPACITY) }}>
      <Text style={inputStyle}>{inputText}</Text>
    </Animated.View>
  );
}
