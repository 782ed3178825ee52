/*
 * Explains the deposit referral in three slides inside a card. The slides are built once from a
 * list of texts when the module loads, and `ReferSlides` displays them.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/common/Card';
import { ASSET_HOST } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ReferSlides } from '../programme/ReferSlides';

/**
 * The position of a text decides both its title and its picture: the first, at index 0, becomes
 * "Step 1" with refer1.webp. Reordering the texts leaves the pictures where they were, and a
 * fourth text would need a refer4.webp on the asset host.
 */
const SLIDES = [
  'Refer your friend by sending an email invite or by directly sharing your referral link',
  'Friend signs up using the invitation link and starts investing',
  "You earn a referral incentive of up to ₹500 on completion of your friend's 1st investment",
].map((description, index) => ({
  title: `Step ${index + 1}`,
  description,
  image: `${ASSET_HOST}images/webp/refer${index + 1}.webp`,
}));

export const HowItWorks = () => (
  <Card style={styles.card}>
    <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.heading}>
      Simple to earn, How it works?
    </Text>
    <ReferSlides
      slides={SLIDES}
      height={300}
      imageHeight={150}
      dots={{ size: 8, bottom: Space.S5, color: '#D9D9D9', currentColor: 'black' }}
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.S1 },
  heading: { textAlign: 'center' },
});
