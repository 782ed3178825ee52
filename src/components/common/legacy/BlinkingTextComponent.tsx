/*
 * Shows text that fades in, holds and fades out in an endless loop from mount until unmount.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle } from 'react-native';

interface Props {
  inputText?: string;
  /** The duration of each fade, in milliseconds. Changes after mount are ignored. */
  duration: number;
  inputStyle?: StyleProp<TextStyle>;
}

export function BlinkingTextComponent({ inputText, duration, inputStyle }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  // Keeps the first duration, so a new prop value doesn't restart the effect.
  const [fadeMs] = useState(duration);

  useEffect(() => {
    const fade = (toValue: 0 | 1) =>
      Animated.timing(opacity, {
        toValue,
        duration: fadeMs,
        easing: Easing.linear,
        useNativeDriver: false,
      });
    // One cycle lasts 2.5 times the fade: with 400 ms, 400 in, 200 held and 400 out, ending at 0
    // where the next begins.
    const loop = Animated.loop(Animated.sequence([fade(1), Animated.delay(fadeMs / 2), fade(0)]));
    loop.start();
    return loop.stop;
  }, [opacity, fadeMs]);

  return (
    <Animated.Text allowFontScaling={false} style={[inputStyle, { opacity }]}>
      {inputText}
    </Animated.Text>
  );
}
