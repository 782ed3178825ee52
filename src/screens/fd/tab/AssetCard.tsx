/*
 * Presents one product with its logo, name and return, for deposits and other assets alike. The
 * item is first tested for being a deposit, and that result controls everything only deposits
 * have: the highlights and the booking button. Pressing the button logs an event named after the
 * product and then starts the booking. The card keeps no state, so a change of the senior citizen
 * setting reaches the rate through the props.
 */
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { bookDeposit, isDeposit } from '@/components/fd/deposit';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { windowWidth } from '@/constants/metrics';
import { AnalyticsService } from '@/services/AnalyticsService';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatPercent } from '@/utils/figures';
import { PrimaryButton } from './PrimaryButton';
import { productReturn } from './productReturn';
import { styles as shared } from './styles';

const { Home_FD_View_Details_Product_Code, FD_Listing_Page_View_Details_Product_Code } =
  ANALYTICS_EVENTS;

interface Props {
  item: FdProduct | AssetRecord;
  /** Full width; otherwise narrower, so the next card peeks in. */
  fullScreen?: boolean;
  /** Includes the senior citizen bonus in the rate. */
  seniorCitizen?: boolean;
  /**
   * Decides only which analytics event a booking is logged under; the look of the card does not
   * depend on it.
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
  const { rate, caption, isBest } = productReturn(item, { isSenior: seniorCitizen });
  // Keeps the narrowed type in a constant, so the code below can read deposit fields and pass the
  // item to `quickBook` without testing it again.
  const deposit = isDeposit(item) ? item : undefined;
  // Drops missing and empty texts, so a deposit with only a lock-in gets one line, and any other
  // product gets an empty list and no block at all. The texts also serve as React keys, so the two
  // should differ.
  const highlights = [deposit?.productTagLine, deposit?.lockIn].filter(Boolean);

  const quickBook = (product: FdProduct) => {
    const event =
      source === 'home'
        ? Home_FD_View_Details_Product_Code
        : FD_Listing_Page_View_Details_Product_Code;
    // The product code is appended to the event's base name, which gives each product an event
    // name of its own. Changing the base or the code therefore changes the names that reports see.
    AnalyticsService.logEvent({ eventName: event.eventName + product.product });
    bookDeposit(product);
  };

  return (
    <View style={[shared.card, styles.card, !fullScreen && styles.inCarousel]}>
      <View style={styles.head}>
        <View style={styles.issuer}>
          <View style={styles.frame}>
            <Picture uri={item.logoUrl} style={styles.logo} />
          </View>
          <Text defaultStyle={TextStyles.Compact.Semibold.M}>{item.displayName ?? '--'}</Text>
        </View>
        <View style={styles.return}>
          {isBest && <Text style={styles.small}>up to</Text>}
          <Text style={styles.rate}>{formatPercent(rate)}</Text>
          <Text style={styles.small}>{caption}</Text>
        </View>
      </View>
      {highlights.length > 0 && (
        <View style={styles.highlights}>
          {highlights.map((highlight) => (
            <View key={highlight} style={styles.highlight}>
              <Svg icon="check-square" size={18} stroke={GlobalColors['emerald-green'][600]} />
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
    </View>
  );
}

/**
 * `inCarousel` takes 80% of the window, so a window of 400 gives a card of 320 and leaves 80 for
 * the gap and the next card. It is worked out once, when the module loads, and does not follow a
 * later resize. The `tabular-nums` variant gives all digits the same width, so rates line up from
 * card to card.
 */
const styles = StyleSheet.create({
  card: { gap: Space.S7 },
  inCarousel: { width: 0.8 * windowWidth },
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: Space.S7 },
  issuer: { flex: 1, gap: Space.S5 },
  frame: {
    alignSelf: 'flex-start',
    padding: 1,
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: Radius.M,
  },
  logo: { width: 46, height: 46, borderRadius: Radius.S },
  return: { alignItems: 'flex-end' },
  rate: { fontSize: 28, lineHeight: 34, fontWeight: '700', fontVariant: ['tabular-nums'] },
  small: { fontSize: 12, lineHeight: 16, color: GlobalColors['slate-gray'][500] },
  highlights: { gap: Space.S5 },
  highlight: { flexDirection: 'row', gap: Space.S5 },
  highlightText: { flex: 1 },
});
