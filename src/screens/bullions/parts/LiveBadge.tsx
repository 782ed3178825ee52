import { StyleSheet, View } from 'react-native';
import { useIsCovered } from '@/hooks/useIsCovered';
import { Blink } from '@/platform/views/Blink';
import { useReducedMotion } from '@/platform/views/useReducedMotion';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const FADE_MS = 640;

/** Marks a price that follows the market. */
export function LiveBadge() {
  const { theme } = useTheme();
  const isCovered = useIsCovered();
  const isMotionReduced = useReducedMotion();
  return (
    <View style={[styles.badge, { backgroundColor: Color.Fill.validation['error-dim'][theme] }]}>
      <Blink fadeMs={FADE_MS} isStill={isCovered || isMotionReduced === true} lowest={0.1}>
        <View style={[styles.dot, { backgroundColor: Color.Fill.validation.error[theme] }]} />
      </Blink>
      <Text defaultStyle={TextStyles.Compact.Medium['2XS']} style={styles.label}>
        LIVE
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S3,
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S5,
    borderRadius: 34,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { color: '#000000' },
});
