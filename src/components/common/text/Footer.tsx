import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import logo from '@/assets/images/logo-stacked.png';
import logoOnDark from '@/assets/images/logo-stacked-dark.png';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Disclaimer } from './Disclaimer';

interface Props {
  /** Whose disclaimer it shows. */
  mode?: string;
}

/** The foot of a product's page. */
export const Footer = memo(function Footer({ mode = '' }: Props) {
  const { theme } = useTheme();
  return (
    <View style={[styles.footer, { backgroundColor: Color.Fill.secondary[theme] }]}>
      <View style={styles.maker}>
        <Image
          source={theme === 'DARK' ? logoOnDark : logo}
          alt="Parvel Money"
          style={styles.logo}
        />
        <Text
          defaultStyle={TextStyles.Compact.Regular.XS}
          style={[styles.notice, { color: Color.Text.mid[theme] }]}
        >
          {'© Parvel Money\nBuilt with love in India.'}
        </Text>
      </View>
      <Disclaimer mode={mode} />
    </View>
  );
});

const styles = StyleSheet.create({
  footer: {
    gap: Space.S9,
    paddingTop: Space.S15,
    paddingBottom: Space.S14,
    paddingHorizontal: Space.S9,
  },
  maker: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S7,
  },
  logo: { width: 83, height: 32 },
  notice: { flexShrink: 1, textAlign: 'right' },
});
