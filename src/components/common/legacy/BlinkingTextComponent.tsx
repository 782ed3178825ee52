import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle } from 'react-native';

interface Props {
  inputText?: string;
  /** Of fading in, and of fading out, in milliseconds. A running text keeps its first one. */
  duration: number;
  inputStyle?: StyleProp<TextStyle>;
}

export function BlinkingTextComponent({ inputText, duration, inputStyle }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [pace] = useState(duration);

  useEffect(() => {
    const fade = (toValue: 0 | 1) =>
      Animated.timing(opacity, {
        toValue,
        duration: pace,
        easing: Easing.linear,
        useNativeDriver: false,
      });
    const loop = Animated.loop(Animated.sequence([fade(1), Animated.delay(pace / 2), fade(0)]));
    loop.start();
    return loop.stop;
  }, [opacity, pace]);

  return (
    <Animated.Text allowFontScaling={false} style={[inputStyle, { opacity }]}>
      {inputText}
    </Animated.Text>
  );
}
