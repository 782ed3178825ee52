/*
 * Shows a product as a row, taking its logo and name from its company where its own are missing.
 * Its figures come from `productFigure`, and a badge is added if the remote configuration lists
 * one for its ISIN.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CrossSellProduct } from '@/api/userRecords';
import { Badge, BadgeVariants } from '@/components/common/Badge';
import { ProductRow } from '@/components/common/lists/ProductRow';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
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
  // Entries without an `isin` are skipped, or they would match a product that has no ISIN either.
  // A missing configuration or no match leaves both fields undefined.
  const { badgeTitle, variant } = badges?.find(({ isin }) => isin && isin === ISIN) ?? {};

  // The configured variant is passed on only if it is one of the known `BadgeVariants`, and is
  // undefined otherwise.
  return (
    <ProductRow
      logo={logoUrl || company?.logoUrl}
      name={displayName || company?.displayName}
      {...productFigure(assetDetails)}
      onPress={callback}
      style={!!badgeTitle && styles.cardWithBadge}
    >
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
    </ProductRow>
  );
});

/**
 * The badge rises 12 above the card, and the equal margin keeps it from covering what is above.
 */
const styles = StyleSheet.create({
  cardWithBadge: { marginTop: BADGE_OVERHANG, paddingTop: Space.S8 },
  badge: { position: 'absolute', top: -BADGE_OVERHANG, left: Space.S6, borderRadius: Radius.M },
});
