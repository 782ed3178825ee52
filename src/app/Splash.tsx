import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import logo from '@/assets/images/logo.png';
import { useIsSlow } from '@/hooks/useIsSlow';
import { Colors } from '@/theme/appStyles';

export const Logo = () => (
  <Image source={logo} resizeMode="contain" alt="Parvel Money" style={styles.logo} />
);

/** Most starts are quicker than this. A logo would only flash, and delay them. */
const SLOW_MS = 300;

/** Shown while the session is being restored. */
export function Splash() {
  const isSlow = useIsSlow(SLOW_MS);
  if (!isSlow) return null;
  return (
    <SafeAreaView style={styles.screen}>
      <Logo />
      <ActivityIndicator size="small" color={Colors.secondary} aria-label="Loading" />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.background,
  },
  logo: { width: 500, maxWidth: '100%', height: 80 },
});
