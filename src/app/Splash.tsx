import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import logo from '@/assets/images/logo.png';
import { legacyColors } from '@/theme/palette';

export const Logo = () => (
  <Image source={logo} resizeMode="contain" alt="Parvel Money" style={styles.logo} />
);

/** Shown while the session is being restored. */
export const Splash = () => (
  <SafeAreaView style={styles.screen}>
    <Logo />
    <ActivityIndicator size="small" color={legacyColors.secondary} aria-label="Loading" />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: legacyColors.background,
  },
  logo: { width: 500, maxWidth: '100%', height: 80 },
});
