/*
 * Offers a call with an expert: a short text beside a picture, with a button below. The press
 * handler comes from `useExpertCall`, so this component only does the layout. The page's loading
 * flag decides whether the panel or a skeleton is shown.
 */
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { useExpertCall } from '@/hooks/useExpertCall';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

export function ExpertCardComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  const { theme } = useTheme();
  // Called on every render, also while loading, since a hook must not depend on a condition. The
  // button that uses the handler appears only after loading.
  const bookCall = useExpertCall();
  // The space in the picture's file name is written as `%20`, because the address is used as a
  // URL.
  return (
    <HomeSection isLoading={isHomePageLoading} height={200} style={styles.section}>
      <SectionHeading title="Need help?" />
      <View style={[styles.panel, { backgroundColor: Color.Fill.secondary[theme] }]}>
        <View style={styles.offer}>
          <Text defaultStyle={TextStyles.Title['2XS']} style={styles.text}>
            {'Speak to an expert\nand invest with\nconfidence'}
          </Text>
          <Picture
            uri={`${ASSET_HOST}app/images/webp/home/Expert%20Image.webp`}
            style={styles.expert}
          />
        </View>
        <RegularButton
          size="M"
          style="secondary"
          width="100%"
          label="Book a slot"
          onPress={bookCall}
        />
      </View>
    </HomeSection>
  );
}

/**
 * The text has fixed line breaks and must not shrink, or its lines would wrap again. The picture
 * gives way instead, from a width of 132 downwards, while its height stays the same.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S9 },
  panel: { gap: Space.S7, padding: Space.S7, borderRadius: Radius.XL },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S5,
  },
  text: { flexShrink: 0 },
  expert: { width: 132, height: 132, flexShrink: 1 }, // shrinks on narrow phones
});
