/*
 * Draws the head of an offer's page: a tinted card with the issuer's logo and name above a row of
 * two tags.
 */
import { StyleSheet, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { Card } from '@/components/common/Card';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * Background colours by the offer's `product` code. A code that is not listed here gets a white
 * card.
 */
const TINTS = new Map([
  ['UTKSIN', '#EAD7FF'],
  ['BJFLIN', '#D4EEFF'],
  ['STFCIN', '#FFF6D4'],
  ['SMCBIN', '#EBFFE4'],
  ['SURYIN', '#FEE9D7'],
]);

/** The issuer, in its own colour. */
export function FdNameCard({ offer }: { offer: Partial<FdProduct> }) {
  const { theme } = useTheme();
  // Tags are picked by position: the first goes beside the shield and the third beside the bank,
  // so their order in the offer matters. If the list is too short, `?.` yields undefined and the
  // icon stands without text.
  const { product = '', logoUrl, displayName, productTags = [] } = offer;
  // The theme is known only at render, so this colour is added to the static styles, for the
  // logo's frame and for the line above the tags.
  const line = { borderColor: Color.Stroke.default[theme] };
  return (
    <Card style={[styles.card, { backgroundColor: TINTS.get(product) ?? 'white' }]}>
      <View style={styles.issuer}>
        <View style={[styles.frame, line]}>
          <Picture uri={logoUrl} style={styles.logo} />
        </View>
        {displayName && (
          <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.name}>
            {displayName}
          </Text>
        )}
      </View>
      <View style={[styles.tags, line]}>
        <Tag icon="shield-tick" text={productTags[0]?.tag} />
        <Tag icon="bank" text={productTags[2]?.tag} />
      </View>
    </Card>
  );
}

function Tag({ icon, text }: { icon: string; text?: string }) {
  return (
    <View style={styles.tag}>
      <Svg icon={icon} size={20} />
      <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.tagText}>
        {text}
      </Text>
    </View>
  );
}

/**
 * Gap and padding are zero on the card itself so that the line above the tags runs from edge to
 * edge; the two halves bring their own padding. Tags and their texts may shrink, so two long ones
 * share the row.
 */
const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  issuer: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, padding: Space.S7 },
  frame: {
    padding: Space.S5,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
    backgroundColor: 'white',
  },
  logo: { width: 40, height: 40 },
  name: { flex: 1 },
  tags: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Space.S6,
    padding: Space.S7,
    borderTopWidth: 1,
  },
  tag: { flexDirection: 'row', alignItems: 'center', gap: Space.S4, flexShrink: 1 },
  tagText: { flexShrink: 1 },
});
