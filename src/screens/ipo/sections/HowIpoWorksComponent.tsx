/*
 * Draws a card with four fixed steps as two rows of two. The card cuts the list and hands both
 * parts to the same row component, which knows nothing of the total.
 */
import { StyleSheet, View } from 'react-native';
import { SectionCard, SectionTitle } from '@/components/bonds/SectionCard';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * Titles serve as React keys within a row and must differ there. The picture's path is appended to
 * ASSET_HOST as it stands, with no slash put between them.
 */
const STEPS = [
  { title: 'Step 1', caption: 'Select IPO series', picture: 'images/webp/ipo1.webp' },
  { title: 'Step 2', caption: 'Enter demat & Payment details', picture: 'images/webp/demat.webp' },
  { title: 'Step 3', caption: 'Accept Payment mandate', picture: 'images/webp/upi.webp' },
  {
    title: 'Step 4',
    caption: 'Get bond IPO units in your demat account',
    picture: 'images/webp/ipo2.webp',
  },
];

/**
 * The second row takes what the first leaves, so a fifth step would give it three columns.
 */
export function HowIpoWorksComponent() {
  return (
    <SectionCard style={styles.card}>
      <SectionTitle title="Steps to invest in the NCD IPO" isCentred />
      <StepsRow steps={STEPS.slice(0, 2)} />
      <StepsRow steps={STEPS.slice(2)} />
    </SectionCard>
  );
}

function StepsRow({ steps }: { steps: typeof STEPS }) {
  return (
    <View style={styles.row}>
      {steps.map(({ title, caption, picture }) => (
        <View key={title} style={styles.step}>
          <Text style={styles.text}>{title}</Text>
          <View style={styles.circle}>
            <Picture uri={`${ASSET_HOST}${picture}`} style={styles.picture} />
          </View>
          <Text style={styles.text}>{caption}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The 45-point picture is centred in a 50-point circle, which leaves a rim of 2.5 at its sides.
 */
const styles = StyleSheet.create({
  card: { gap: Space.S7 },
  row: { flexDirection: 'row', gap: Space.S6 },
  step: { flex: 1, alignItems: 'center', gap: Space.S4 },
  text: { ...TextStyles.Compact.Regular.XS, textAlign: 'center', color: '#6D6D6D' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondary,
  },
  picture: { width: 45, height: 45 },
});
