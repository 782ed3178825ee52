/*
 * Renders a full-size view without children, whose styles would centre them.
 */
import { StyleSheet, View } from 'react-native';

/** An empty screen. */
export function AccountScreenComponent() {
  return <View style={styles.screen} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
