/*
 * Draws one numbered instruction: a circle with a connecting line on the left, the text and any
 * children on the right. It keeps no state and starts no animation. Its parent passes in two
 * animated values, and every colour is interpolated from `colorProgress`, so a step lights up and
 * fades without rendering again. The scale sits on outer wrappers and the colours on the views
 * inside them.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { scaleFactor } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Radius } from '@/theme/tokens';
import { resolveFontFace } from '@/theme/typography';

interface Props {
  number: number;
  text: string;
  /**
   * Leaves out the connecting line and the bottom padding, as no step follows.
   */
  isLast: boolean;
  scale: Animated.Value;
  /** From 0 (grey) to 1 (highlighted). */
  colorProgress: Animated.Value;
  children?: ReactNode;
}

const GREY = '#808082';
/**
 * Also the minimum height of the title, which centres a single line of text beside the circle.
 */
const CIRCLE_SIZE = 40 * scaleFactor;

export function Step({ number, text, isLast, scale, colorProgress, children }: Props) {
  // Gives `from` at progress 0, `to` at 1 and an even mix of both at 0.5.
  const blend = (from: string, to: string) =>
    colorProgress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const color = blend(GREY, legacyColors.secondary);
  // At rest the circle has the background's colour, so only its grey border shows. Highlighted, it
  // fills with the colour of that border, which is why the number blends to the button text colour
  // instead.
  const fill = blend(legacyColors.background, legacyColors.secondary);
  // Scale and colour use different animation drivers, so no view may have both.
  const scaled = { transform: [{ scale }] };

  return (
    <View style={styles.step}>
      <View style={styles.rail}>
        <Animated.View style={scaled}>
          <Animated.View style={[styles.circle, { borderColor: color, backgroundColor: fill }]}>
            <Animated.Text
              allowFontScaling={false}
              style={[styles.number, { color: blend(GREY, legacyColors.buttonText) }]}
            >
              {number}
            </Animated.Text>
          </Animated.View>
        </Animated.View>
        {!isLast && <Animated.View style={[styles.line, { backgroundColor: color }]} />}
      </View>
      <Animated.View style={[styles.content, !isLast && styles.spaced, scaled]}>
        <View style={styles.title}>
          <Animated.Text allowFontScaling={false} style={[styles.text, { color }]}>
            {text}
          </Animated.Text>
        </View>
        {children}
      </Animated.View>
    </View>
  );
}

/**
 * The row stretches the rail to the height of the content, padding included, and `line` takes what
 * the circle leaves. The line therefore reaches the next step however tall the children are.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 * scaleFactor },
  rail: { alignItems: 'center' },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
  number: { ...resolveFontFace({ fontWeight: 'bold' }).face, fontSize: 12 * scaleFactor },
  line: { flex: 1, width: 1 },
  content: { flex: 1 },
  spaced: { paddingBottom: 20 * scaleFactor },
  title: { minHeight: CIRCLE_SIZE, justifyContent: 'center' },
  text: { ...resolveFontFace({}).face, fontSize: 12 * scaleFactor },
});
