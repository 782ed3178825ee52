import { type ComponentProps, memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import logo from '@/assets/images/logo-stacked.png';
import logoOnDark from '@/assets/images/logo-stacked-dark.png';
import { RIGHTS_NOTICE } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Disclaimer } from './Disclaimer';

/** The page footer: logo, copyright notice and the product's disclaimer. */
export const Footer = memo(function Footer(disclaimer: ComponentProps<typeof Disclaimer>) {
  // Decides the band's colour and the logo; a theme other than `DARK` gets the standard one.
  const { theme } = useTheme();
  return (
    <View style={[styles.footer, { backgroundColor: Color.Fill.secondary[theme] }]}>
      <View style={styles.branding}>
        <Image
          source={theme === 'DARK' ? logoOnDark : logo}
          alt="Parvel Money"
          style={styles.logo}
        />
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.notice}>
          {`© ${RIGHTS_NOTICE}\nBuilt with love in India.`}
        </Text>
      </View>
      <Disclaimer {...disclaimer} />
    </View>
  );
});

/**
 * The notice gives way on a narrow screen and wraps, while the logo keeps its fixed size.
 */
const styles = StyleSheet.create({
  footer: {
    gap: Space.S9,
    paddingTop: Space.S15,
    paddingBottom: Space.S14,
    paddingHorizontal: Space.S9,
  },
  branding: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S7,
  },
  logo: { width: 83, height: 32 },
  notice: { flexShrink: 1, textAlign: 'right' },
});
