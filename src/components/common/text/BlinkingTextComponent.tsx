/*
 * Blinks a text by handing it to `Blink`, which is told to hold still while `useIsCovered` reports
 * true or motion is reduced.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useIsCovered } from '@/hooks/useIsCovered';
import { Blink } from '@/platform/views/Blink';
import { useReducedMotion } from '@/platform/views/useReducedMotion';
import { Text } from '@/theme/typography';

interface Props {
  inputText?: string;
  /** The duration of each fade, in milliseconds. Changes after mount are ignored. */
  duration: number;
  inputStyle?: StyleProp<TextStyle>;
}

export function BlinkingTextComponent({ inputText, duration, inputStyle }: Props) {
  const [fadeMs] = useState(duration);
  const isCovered = useIsCovered();
  const isMotionReduced = useReducedMotion();
  // Only a definite `true` counts as reduced, so any other answer of the hook leaves the text
  // blinking unless it is covered.
  return (
    <Blink fadeMs={fadeMs} isStill={isCovered || isMotionReduced === true}>
      <Text style={inputStyle}>{inputText}</Text>
    </Blink>
  );
}
