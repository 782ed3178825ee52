import { memo, useEffect, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useIsCovered } from '@/hooks/useIsCovered';
import { timing } from '@/platform/views/motion';
import { useScreenReader } from '@/platform/views/useScreenReader';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Svg } from '../Svg';
import { DashLine } from './DashLine';

interface Props {
  features?: readonly string[];
  /** Time from one change to the next, in milliseconds. */
  textDuration?: number;
  /** How long one change takes. */
  animationDuration?: number;
  showSeparator?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Two slots alternate in showing the current text. From phase 0 to 1 a slot slides its text out
 * upwards; from 1 to 2 it slides the next one in from below. A slot's text only changes while it is
 * invisible, so no frame shows the wrong one.
 */
const slotStyle = (progress: Animated.Value, phaseOffset: 0 | 1) => {
  const phase = Animated.modulo(Animated.add(progress, phaseOffset), 2);
  const translateY = phase.interpolate({ inputRange: [0, 1, 1, 2], outputRange: [0, -15, 15, 0] });
  return {
    opacity: phase.interpolate({ inputRange: [0, 0.5, 1, 1.5, 2], outputRange: [1, 0, 0, 1, 1] }),
    transform: [{ translateY }],
  };
};

/** Rotates through short texts on a single line. */
export const FeatureStrip = memo(function FeatureStrip({
  features = [],
  textDuration = 2000,
  animationDuration = 450,
  showSeparator = false,
  textStyle,
  containerStyle,
}: Props) {
  const { theme } = useTheme();
  const [{ progress, slotStyles }] = useState(() => {
    const value = new Animated.Value(0);
    return { progress: value, slotStyles: [slotStyle(value, 0), slotStyle(value, 1)] };
  });
  const [{ index, step }, setShown] = useState({ index: 0, step: 0 });
  const [isChanging, setIsChanging] = useState(false);
  const isCovered = useIsCovered();
  const isReadAloud = useScreenReader();
  const count = features.length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new duration restarts the timer
  useEffect(() => {
    if (count < 2 || isCovered) return;
    const timer = setInterval(() => setIsChanging(true), textDuration);
    return () => clearInterval(timer);
  }, [count, isCovered, textDuration, animationDuration]);

  useEffect(() => {
    if (!isChanging) return;
    const animation = timing(progress, { toValue: step + 1, duration: animationDuration });
    animation.start(({ finished }) => {
      if (!finished) return;
      setShown({ index: (index + 1) % count, step: step + 1 });
      setIsChanging(false);
    });
    return animation.stop;
  }, [isChanging, progress, step, index, count, animationDuration]);

  if (count === 0) return null;

  const current = features[index % count];
  const next = features[(index + 1) % count];
  const color = Color.Text.mid[theme];
  const line = (
    <DashLine dashGap={0} strokeColor={Color.Icon.dim[theme]} containerStyle={styles.line} />
  );

  return (
    <View style={[styles.strip, containerStyle]}>
      <View
        // One place for all texts: each would vanish while it is read.
        {...(isReadAloud && { accessible: true, 'aria-label': features.join('\n') })}
        style={styles.texts}
      >
        {slotStyles.map((animatedStyle, slot) => {
          const isCurrent = step % 2 === slot;
          return (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: the slots never reorder
              key={slot}
              aria-hidden={!isCurrent}
              style={[StyleSheet.absoluteFill, animatedStyle]}
            >
              <Text
                numberOfLines={1}
                defaultStyle={[TextStyles.Compact.Regular.S, styles.text]}
                style={[textStyle, { color }]}
              >
                {isCurrent ? current : next}
              </Text>
            </Animated.View>
          );
        })}
      </View>
      {showSeparator && (
        <View style={styles.separator}>
          {line}
          <Svg
            icon="star-04"
            size={20}
            fill={Color.Icon.dim[theme]}
            stroke={Color.Icon.dim[theme]}
          />
          {line}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S6,
  },
  texts: { width: '100%', height: 20 },
  text: { lineHeight: 20, includeFontPadding: false, textAlign: 'center' },
  separator: { flexDirection: 'row', alignItems: 'center', height: 20, gap: Space.S3 },
  line: { flexGrow: 0, flexBasis: 57.5 },
});
