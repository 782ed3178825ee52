/*
 * Shows the logo variant for the current theme, the dark one for 'DARK' and the other otherwise,
 * scaled to fit the given box without distortion.
 */
import { Image } from 'react-native';
import logo from '@/assets/images/logo-stacked.png';
import logoOnDark from '@/assets/images/logo-stacked-dark.png';
import { useTheme } from '@/theme/ThemeContext';

export function PaymentLogo({ width, height }: { width: number; height: number }) {
  const { theme } = useTheme();
  return (
    <Image
      source={theme === 'DARK' ? logoOnDark : logo}
      alt="Parvel Money"
      resizeMode="contain"
      style={{ width, height }}
    />
  );
}
