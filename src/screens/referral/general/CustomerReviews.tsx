/*
 * Shows one fixed customer quote under a heading, with its author below.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * The customer count and the quote are written into the markup, so changing either takes a new
 * build of the bundle.
 */
export const CustomerReviews = () => (
  <View style={styles.review}>
    <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
      Trusted by 2,50,000+ customers
    </Text>
    <Picture uri={`${ASSET_HOST}app/images/home/Quotes.webp`} style={styles.quotes} />
    <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.centred}>
      I bought my first unlisted shares here in ten minutes, and every question I had was answered
      the same day. By now half of my family invests through the app.
    </Text>
    <Text defaultStyle={TextStyles.Eyebrow.M} color="mid">
      SHALINI DESAI
    </Text>
  </View>
);

/**
 * `alignItems` centres the children as blocks. A text that wraps fills the width, so its lines
 * also need `textAlign`.
 */
const styles = StyleSheet.create({
  review: { alignItems: 'center', gap: Space.S6 },
  centred: { textAlign: 'center' },
  quotes: { width: 40, height: 40 },
});
