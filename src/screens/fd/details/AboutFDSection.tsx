/*
 * Draws a heading with the issuer's name and, below it, a card with picture, header and smaller
 * text for each entry in `whyInvest`.
 */
import { StyleSheet, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { Card } from '@/components/common/Card';
import { Picture } from '@/components/common/Picture';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { SectionTitle } from './SectionTitle';

/** What speaks for the offer. */
export function AboutFDSection({ offer }: { offer: Partial<FdProduct> }) {
  // The offer may lack any field, as it does while it loads: the title then reads "About FD" and
  // no cards follow. An empty name falls back to "FD" too, because of the `||` in the title.
  const { displayName, whyInvest = [] } = offer;
  return (
    <View style={styles.section}>
      <SectionTitle title={`About ${displayName || 'FD'}`} />
      {whyInvest.map(({ imageUrl, header, subHeader }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the reasons keep their order
        <Card key={index} style={styles.reason}>
          <Picture uri={imageUrl} style={styles.image} />
          <View style={styles.texts}>
            <Text defaultStyle={TextStyles.Compact.Semibold.S}>{header}</Text>
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
              {subHeader}
            </Text>
          </View>
        </Card>
      ))}
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width left beside the 48-point picture, so that long ones wrap
 * inside the card.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S6 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    padding: Space.S6,
  },
  image: { width: 48, height: 48 },
  texts: { flex: 1, gap: Space.S2 },
});
