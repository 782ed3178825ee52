import { memo, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { timing } from '@/platform/views/motion';
import { GlobalColors, Space } from '@/theme/tokens';
import { Icon } from '../Icon';
import { AlertText } from '../text/AlertText';

interface Props {
  error?: string;
  style?: StyleProp<TextStyle>;
}

/** A field's error message. Shakes when the text changes, so that a new error is noticed. */
export const AnimatedErrorText = memo(function AnimatedErrorText({ error = '', style }: Props) {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (error === '') return;
    const steps = [5, -5, 5, 0].map((toValue) => timing(offset, { toValue, duration: 50 }));
    Animated.sequence(steps).start();
  }, [error, offset]);

  if (error === '') return null;
  return (
    <Animated.View style={[styles.row, { transform: [{ translateX: offset }] }]}>
      <Icon name="material:error-outline" size={12} color={GlobalColors.red[500]} />
      <AlertText defaultStyle={styles.text} style={style}>
        {error}
      </AlertText>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  text: { flexShrink: 1, fontSize: 12, color: GlobalColors.red[500] },
});
