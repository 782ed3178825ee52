import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import logo from '@/assets/images/logo.png';
import { SafeArea } from '@/components/common/SafeArea';
import { legacyColors } from '@/theme/palette';

export const Logo = () => (
  <Image source={logo} resizeMode="contain" alt="Parvel Money" style={styles.logo} />
);

/** Shown while the session is being restored. */
export const Splash = () => (
  <SafeArea style={styles.screen}>
    <Logo />
    <ActivityIndicator size="small" color={legacyColors.secondary} aria-label="Loading" />
  </SafeArea>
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
