/*
 * Explains the general referral programme in slides on a patterned panel. Unlike the deposit page,
 * it takes the slides from the remote configuration, so their number and content can change
 * without a change here. The colours follow the current theme.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ReferSlides } from '../programme/ReferSlides';

const IMAGE_HEIGHT = 331;

export function HowItWorks() {
  const { theme } = useTheme();
  // While the configuration has no value for this key, `ReferSlides` gets an empty list and the
  // panel still shows its heading.
  const slides = useRemoteConfig('testReferSlides') ?? [];
  return (
    <View style={[styles.panel, { backgroundColor: Color.Fill.secondary[theme] }]}>
      <Picture
        uri={`${ASSET_HOST}app/images/home/pattern.webp`}
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.title}>
        How does it work?
      </Text>
      <ReferSlides
        slides={slides}
        height={IMAGE_HEIGHT + 100}
        imageHeight={IMAGE_HEIGHT}
        dots={{
          size: 8,
          color: Color.Icon.dim[theme],
          currentColor: Color.Fill.brand.primary[theme],
        }}
      />
    </View>
  );
}

/**
 * `overflow` clips the pattern to the rounded corners. The pattern fills the panel and is rendered
 * first, so the heading and the slides are drawn over it.
 */
const styles = StyleSheet.create({
  panel: { gap: Space.S7, paddingVertical: Space.S9, borderRadius: Radius.XL, overflow: 'hidden' },
  title: { textAlign: 'center' },
});
