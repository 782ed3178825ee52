/*
 * Shows how far the KYC has come as a bar that slides to its new width whenever the progress in
 * the store changes. `progressOf` gives a fraction from 0 to 1, which is animated for the eye and
 * rounded to a percentage for screen readers.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/store/store';
import { GlobalColors, Radius } from '@/theme/tokens';
import { progressOf } from './progress';

export function CustomProgressBar({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const fill = useAppSelector(({ userKYC }) => progressOf(userKYC));
  // Created once and kept across renders. It starts at 0, so the bar fills from empty when it
  // first appears.
  const [animatedFill] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver can't animate width.
    const animation = Animated.timing(animatedFill, {
      toValue: fill,
      duration: 300,
      useNativeDriver: false,
    });
    animation.start();
    // If the progress changes midway, the old animation stops and the next one continues from the
    // width reached.
    return () => animation.stop();
  }, [animatedFill, fill]);

  // A fill of 0.4 becomes '40%' of the track.
  const width = animatedFill.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View
      role="progressbar"
      aria-label="KYC progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fill * 100)}
      style={[styles.track, containerStyle]}
    >
      <Animated.View style={[styles.bar, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: Radius.XS, backgroundColor: GlobalColors['slate-gray'][50] },
  bar: {
    height: '100%',
    minWidth: 20,
    borderRadius: Radius.XS,
    backgroundColor: GlobalColors['brand-orange'][500],
  },
});
