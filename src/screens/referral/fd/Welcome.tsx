/*
 * Greets the user with a title and a short introduction beside a picture. Everything in it is
 * fixed, and it takes no props.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * The title breaks at an explicit line break, since JSX drops those in the source. The second line
 * is a nested text with its own size and colour.
 */
export const Welcome = () => (
  <Card style={styles.card}>
    <View style={styles.half}>
      <Text role="heading" defaultStyle={styles.title}>
        No Limits on{'\n'}
        <Text style={styles.accent}>Rewards!</Text>
      </Text>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
        Introducing our exciting referral Program - your opportunity to earn rewards while sharing
        the love with friends and family.
      </Text>
    </View>
    <Picture uri={`${ASSET_HOST}images/webp/Refer_friend.webp`} style={styles.picture} />
  </Card>
);

/**
 * Text and picture share the width 1.3 to 1, so 230 free points become 130 and 100. Once the
 * picture reaches its maximum of 180, any further width goes to the text.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: Space.S5, padding: Space.S6 },
  // The second line of the title has to fit on an enlarged display.
  half: { flex: 1.3, gap: Space.S5 },
  title: { ...TextStyles.Compact.Bold.L, lineHeight: 36, color: legacyColors.secondary },
  accent: { fontSize: 30, fontWeight: '800', color: legacyColors.primary },
  picture: { flex: 1, maxWidth: 180, height: 180 },
});
