/*
 * Draws a product's logo, name and rate on a card. `isDeposit` sorts the item once, and the
 * highlights and the button depend on the result, so another kind of asset shows the head alone. A
 * press on the button logs an event and then passes the deposit to `bookDeposit`.
 */
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { bookDeposit, isDeposit } from '@/components/fd/deposit';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { Card } from './Card';
import { PrimaryButton } from './PrimaryButton';
import { ReturnFigure } from './ReturnFigure';
import { styles as shared } from './styles';

/**
 * These names are prefixes: the product code is appended when the event is logged.
 */
const { Home_FD_View_Details_Product_Code, FD_Listing_Page_View_Details_Product_Code } =
  ANALYTICS_EVENTS;

interface Props {
  item: FdProduct | AssetRecord;
  /** As wide as its column; otherwise sized for a carousel. */
  fullScreen?: boolean;
  /** Includes the senior citizen bonus in the rate. */
  seniorCitizen?: boolean;
  /**
   * Where the card is shown. It affects nothing but the name of the logged event.
   */
  source?: 'home' | 'fd';
}

/** A product with its best rate. Deposits can be booked from here. */
export function AssetCard({
  item,
  fullScreen = false,
  seniorCitizen = true,
  source = 'home',
}: Props) {
  const { theme } = useTheme();
  // Narrows the union type, so that the code below can read a deposit's own fields without
  // checking again.
  const deposit = isDeposit(item) ? item : undefined;
  // Missing and empty texts are dropped, which leaves two at most; with none, the whole block is
  // left out along with its gap. Each text is also its own key in the list below.
  const highlights = [deposit?.productTagLine, deposit?.lockIn].filter(Boolean);

  const quickBook = (product: FdProduct) => {
    const event =
      source === 'home'
        ? Home_FD_View_Details_Product_Code
        : FD_Listing_Page_View_Details_Product_Code;
    // For the code UTKSIN on the home page, the name is the home prefix followed directly by
    // UTKSIN. Logging comes first, so the press is recorded however the booking goes.
    AnalyticsService.logEvent({ eventName: event.eventName + product.product });
    bookDeposit(product);
  };

  // Several cards may be on screen with the same "Book Now", so the label for screen readers adds
  // the issuer's name, or the product code if there is no name. The carousel's sizing is left out
  // when `fullScreen` is set.
  return (
    <Card style={[styles.card, !fullScreen && shared.inCarousel]}>
      <View style={styles.head}>
        <View style={styles.issuer}>
          <View style={[styles.frame, { borderColor: Color.Stroke.default[theme] }]}>
            <Picture uri={item.logoUrl} style={styles.logo} />
          </View>
          <Text defaultStyle={TextStyles.Compact.Semibold.M}>{item.displayName ?? MISSING}</Text>
        </View>
        <ReturnFigure item={item} isSenior={seniorCitizen} style={styles.return} />
      </View>
      {highlights.length > 0 && (
        <View style={styles.highlights}>
          {highlights.map((highlight) => (
            <View key={highlight} style={styles.highlight}>
              <Svg icon="check-square" size={18} stroke={Color.Icon.validation.success[theme]} />
              <Text defaultStyle={TextStyles.Compact.Regular.S} style={styles.highlightText}>
                {highlight}
              </Text>
            </View>
          ))}
        </View>
      )}
      {deposit && (
        <PrimaryButton
          label="Book Now"
          aria-label={`Book Now, ${deposit.displayName ?? deposit.product}`}
          onPress={() => quickBook(deposit)}
        />
      )}
    </Card>
  );
}

/**
 * The issuer takes the width that the rate leaves free, and aligning both at the bottom puts the
 * rate level with the name under the logo. `flex-start` keeps the frame as narrow as the logo,
 * where it would otherwise stretch across the column.
 */
const styles = StyleSheet.create({
  card: { gap: Space.S7 },
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: Space.S7 },
  issuer: { flex: 1, gap: Space.S5 },
  frame: { alignSelf: 'flex-start', padding: 1, borderWidth: 1, borderRadius: Radius.M },
  logo: { width: 46, height: 46, borderRadius: Radius.S },
  return: { alignItems: 'flex-end' },
  highlights: { gap: Space.S5 },
  highlight: { flexDirection: 'row', gap: Space.S5 },
  highlightText: { flex: 1 },
});
