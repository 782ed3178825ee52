import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CrossSellProduct } from '@/api/userRecords';
import { Badge, BadgeVariants } from '@/components/common/Badge';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { productFigure } from './productFigure';

interface Props {
  assetDetails?: CrossSellProduct;
  /** Called by the arrow button. */
  callback?(): void;
}

const BADGE_OVERHANG = 12;

/** A cross-sell card for a product of any kind. */
export const ProductCard = memo(function ProductCard({ assetDetails = {}, callback }: Props) {
  const { theme } = useTheme();
  const { ISIN, logoUrl, displayName, company } = assetDetails;
  const badges = useRemoteConfig('unlistedEquityBadges');
  const { badgeTitle, variant } = badges?.find(({ isin }) => isin && isin === ISIN) ?? {};
  const logo = logoUrl || company?.logoUrl;
  const name = displayName || company?.displayName;
  const { figure, subText } = productFigure(assetDetails);
  const dim = Color.Icon.dim[theme];

  return (
    <View
      style={[
        styles.card,
        { borderColor: Color.Stroke.default[theme] },
        !!badgeTitle && styles.cardWithBadge,
      ]}
    >
      {!!logo && <Picture uri={logo} fit="cover" style={styles.logo} />}
      <View style={styles.texts}>
        {!!name && (
          <>
            <Text defaultStyle={TextStyles.Title['3XS']} numberOfLines={1}>
              {name}
            </Text>
            <View style={styles.figures}>
              <Text defaultStyle={TextStyles.Compact.Medium.S}>{figure}</Text>
              <Svg icon="ellipse" size={4} fill={dim} stroke={dim} />
              <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
                {subText}
              </Text>
            </View>
          </>
        )}
      </View>
      <IconButton
        icon="arrow-narrow-right"
        size="S"
        style="secondary"
        aria-label={`View ${name || 'product'}`}
        onPress={callback}
      />
      {!!badgeTitle && (
        // A subtle badge is translucent: this background keeps the border from showing through.
        <View style={[styles.badge, { backgroundColor: Color.Canvas.alternate[theme] }]}>
          <Badge
            size="S"
            style="subtle"
            variant={Object.values(BadgeVariants).find((known) => known === variant)}
            label={badgeTitle}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    maxWidth: 900,
    padding: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.XL,
  },
  cardWithBadge: { marginTop: BADGE_OVERHANG, paddingTop: Space.S8 },
  logo: { width: 72, height: 72, borderRadius: Radius.L },
  texts: { flex: 1, gap: Space.S3 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Space.S4 },
  badge: { position: 'absolute', top: -BADGE_OVERHANG, left: Space.S6, borderRadius: Radius.M },
});
