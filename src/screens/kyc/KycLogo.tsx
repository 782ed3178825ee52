import { Image, StyleSheet } from 'react-native';
import logo from '@/assets/images/logo.png';

export const KycLogo = () => (
  <Image source={logo} resizeMode="contain" alt="Parvel Money" style={styles.logo} />
);

const styles = StyleSheet.create({
  // The image has a sixth of its width as a margin on either side.
  logo: { width: 200, height: 40, marginLeft: -34 },
});
