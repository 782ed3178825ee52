import { StyleSheet, View } from 'react-native';
import { Blink } from '@/platform/views/Blink';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';

/** A thin bar that fades between the brand's two colours while a page loads, every 3 seconds. */
export function GradientLoader() {
  const { theme } = useTheme();
  return (
    <View
      role="progressbar"
      aria-label="Loading"
      style={{ backgroundColor: Color.Fill.brand.primary[theme] }}
    >
      <Blink fadeMs={1200} isStill={false}>
        <View style={[styles.bar, { backgroundColor: Color.Fill.highlight1[theme] }]} />
      </Blink>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { height: 2 } });
