/*
 * Shows three boxes with the amount earned for the first, the second and each later friend. The
 * content is fixed in `TIERS`, and each entry supplies the amount, the caption and the name of its
 * picture. The component maps the entries to boxes in the order of the list.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * `amount` is also the React key, so no two tiers may have the same one. `lines` are joined with a
 * line break, and `picture` is a file name without its extension: 'money-1' loads money-1.webp.
 */
const TIERS = [
  { amount: '₹ 300', lines: ['1st friend booking', 'first fd'], picture: 'money-1' },
  { amount: '₹ 400', lines: ['2nd friend booking', 'first fd'], picture: 'money-2' },
  { amount: '₹ 500', lines: ['3rd friend', 'onwards'], picture: 'money-3' },
];

/** What the user earns for each friend. */
export const RewardTiers = () => (
  <View style={styles.section}>
    <Text role="heading" defaultStyle={styles.heading}>
      FD Referral <Text style={styles.accent}>Benefits</Text>
    </Text>
    <View style={styles.tiers}>
      {TIERS.map(({ amount, lines, picture }) => (
        <View key={amount} style={styles.tier}>
          <Text defaultStyle={TextStyles.Compact.Bold.L}>{amount}</Text>
          <Text defaultStyle={TextStyles.Compact.Regular['2XS']} style={styles.lines}>
            {lines.join('\n')}
          </Text>
          <Picture uri={`${ASSET_HOST}images/webp/${picture}.webp`} style={styles.coins} />
        </View>
      ))}
    </View>
  </View>
);

/**
 * Three boxes of 110 need 330 plus two gaps. On a narrower row they shrink, on a wider one the
 * spare width goes between them. Within a box, spare height goes between the texts and the
 * picture.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  heading: { ...TextStyles.Compact.Bold.L, color: legacyColors.secondary },
  accent: { ...TextStyles.Compact.Bold.L, color: legacyColors.primary },
  tiers: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.S4 },
  tier: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S3,
    flexShrink: 1,
    width: 110,
    minHeight: 140,
    padding: Space.S5,
    borderWidth: 1,
    borderColor: '#EAEAF4',
    borderRadius: Radius.M,
  },
  lines: { textAlign: 'center' },
  coins: { width: 60, height: 60 },
});
