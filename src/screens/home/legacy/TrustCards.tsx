/*
 * Draws a heading and a horizontal row of cards with a short claim and a picture each. The cards
 * are a fixed list in the code; only the pictures are loaded. While the user is being verified or
 * deposits load, two placeholders stand in for the heading and the row.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  verifyingUser?: boolean;
  fetchingFDs?: boolean;
}

/**
 * Ends with a slash, because file names are appended to it directly.
 */
const PICTURES = `${ASSET_HOST}app/images/webp/home/trust+cards/`;
/**
 * The line breaks in the titles are deliberate and show as they are. `picture` is also the React
 * key, so it has to be unique.
 */
const CARDS = [
  { title: 'Curated by\nExperts', picture: 'expert.webp' },
  { title: 'Zero Defaults\ntill date', picture: 'default.webp' },
  { title: 'No Hidden\nCharges', picture: 'charges.webp' },
  { title: 'Anytime\nLiquidity', picture: 'liquidity.webp' },
  { title: 'Excellent\nCustomer\nSupport', picture: 'support.webp' },
];
/**
 * Shared by the placeholder, the card and its picture, so the row keeps its height when loading
 * ends.
 */
const CARD_HEIGHT = 100;

export function TrustCards({ verifyingUser, fetchingFDs }: Props) {
  // Read before the early return, since hooks must run on each render. It also follows changes in
  // window size, such as a rotation.
  const { width } = useWindowDimensions();
  if (verifyingUser || fetchingFDs) {
    return (
      <View>
        <SkeletonLoader width="60%" height={20} borderRadius={8} marginVertical={10} />
        <SkeletonLoader width="90%" height={CARD_HEIGHT} borderRadius={8} />
      </View>
    );
  }

  // A card takes 60% of the window's width, so part of the next one shows and hints at scrolling.
  // In a window 400 wide, a card is 240 and the gap 10, which leaves up to 150 for the second
  // card.
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Compact.Bold.L} style={styles.heading}>
        {'100% Safe, Secure & Steady\ninvestments'}
      </Text>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {CARDS.map(({ title, picture }) => (
          <View key={picture} style={[styles.card, { width: width * 0.6 }]}>
            <Text defaultStyle={TextStyles.Compact.Semibold.M} style={styles.title}>
              {title}
            </Text>
            <Picture uri={PICTURES + picture} style={styles.picture} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The title gets what the picture and the padding leave: in a card 240 wide, 240 - 12 - 6 - 70 =
 * 152.
 */
const styles = StyleSheet.create({
  section: { gap: 15 },
  heading: { color: 'black' },
  cards: { gap: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CARD_HEIGHT,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 8,
    backgroundColor: '#CCD5FF',
  },
  title: { flex: 1, color: 'black' },
  picture: { width: 70, height: CARD_HEIGHT },
});
