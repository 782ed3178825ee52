import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';

/** Stands in for a price in a line of text. */
export function PriceSpinner() {
  const { theme } = useTheme();
  return (
    <ActivityIndicator
      aria-label="Loading price"
      size="small"
      color={Color.Icon.default[theme]}
      style={styles.spinner}
    />
  );
}

const styles = StyleSheet.create({
  // Scaled, because iOS ignores a numeric `size`.
  spinner: { alignSelf: 'flex-start', transform: [{ scale: 0.5 }] },
});
