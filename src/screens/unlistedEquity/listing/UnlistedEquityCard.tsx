/*
 * Draws one entry of the list as a card, with one summary for a basket and another for a single
 * share, above a common button. The button hands the entry's codes to goToAssetDetails and leaves
 * logging and navigation to the caller. Values may be missing throughout: figures and names then
 * show dashes, while a subtitle or description is left out.
 */
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card } from '@/components/common/Card';
import { Picture } from '@/components/common/Picture';
import { Figure } from '@/components/common/text/Figure';
import { formatPriceRange } from '@/components/unlistedEquity/priceLadder';
import { showAlert } from '@/platform/alert';
import { legacyColors } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { describeShare, shortenDescription } from './cardTexts';

/**
 * Shared by both summaries, so that figures look alike on either kind of card.
 */
const VALUE = TextStyles.Compact.Bold.M;

/**
 * Both codes are plain strings here, though the asset may lack them; the card fills the gaps
 * before it calls goToAssetDetails.
 */
export interface AssetId {
  isin: string;
  assetCode: string;
}

interface SummaryProps {
  item: UnlistedEquityAsset;
}

interface Props extends SummaryProps {
  goToAssetDetails(asset: AssetId): void;
}

export function UnlistedEquityCard({ item, goToAssetDetails }: Props) {
  const { ISIN: isin = '', product: assetCode = '', company } = item;
  // The button's aria-label names the company, because "View details" alone would sound the same
  // on every card. Without a company name it is undefined or empty, and the visible label has to
  // do.
  return (
    <Card>
      {item.isBasket ? <BasketSummary item={item} /> : <ShareSummary item={item} />}
      <RegularButton
        size="M"
        width="100%"
        label="View details"
        aria-label={company?.displayName && `View details of ${company.displayName}`}
        onPress={() => goToAssetDetails({ isin, assetCode })}
      />
    </Card>
  );
}

/**
 * The figures are built as data first and laid out afterwards, so their order in the array decides
 * their place in the grid.
 */
function ShareSummary({ item }: SummaryProps) {
  const { company, distribution } = item;
  // Falsy when there is no range to show, as for a staggeredPrice with a single step. The card
  // then falls back to the single price.
  const priceRange = formatPriceRange(item);
  // Comes back empty when the share has neither a state worth naming nor a sector, and the line is
  // then dropped so that it leaves no gap under the name.
  const subtitle = describeShare(item);
  // The first entry is one or the other, never both, so there are four figures in either case and
  // the columns don't shift: indexes 0 and 2 go left, 1 and 3 right.
  const figures = [
    priceRange
      ? { label: 'Price Range', value: priceRange }
      : { label: 'Price Per Share', value: formatRupees(item.price?.price) },
    { label: 'Min. Units', value: item.minUnits },
    { label: 'Market Cap', value: distribution?.marketCap },
    { label: 'PE(x)', value: distribution?.priceToEarningsRatio },
  ];
  return (
    <>
      <View style={styles.head}>
        <Picture uri={company?.logoUrl} style={styles.logo} />
        <View style={styles.titles}>
          <Name name={company?.displayName} />
          {subtitle !== '' && (
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" numberOfLines={1}>
              {subtitle}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.figures}>
        {figures.map((figure, index) => (
          <Figure
            key={figure.label}
            {...figure}
            valueStyle={VALUE}
            style={index % 2 === 0 ? styles.left : styles.right}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Only the minimum investment is shown as a figure, taken from the same price field that a single
 * share shows as its price per share.
 */
function BasketSummary({ item: { company, price } }: SummaryProps) {
  const { theme } = useTheme();
  // Kept whole because it is used twice: shortened to its first words in the card, and in full in
  // the alert behind "show more".
  const description = company?.description;
  return (
    <>
      <View style={styles.basketHead}>
        <Picture uri={company?.logoUrl} style={styles.basketLogo} />
        <View style={[styles.chip, { borderColor: Color.Stroke.mid[theme] }]}>
          <Text defaultStyle={TextStyles.Compact.Medium.XS} color="mid">
            Basket
          </Text>
        </View>
      </View>
      <Name name={company?.displayName} />
      <Figure label="Min. Investment" value={formatRupees(price?.price)} valueStyle={VALUE} />
      {!!description && (
        <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
          {shortenDescription(description)}{' '}
          <Text
            role="link" // within a text, Android's screen reader finds nothing else
            defaultStyle={TextStyles.Compact.Medium.S}
            style={styles.link}
            onPress={() => showAlert('', description)}
          >
            show more
          </Text>
        </Text>
      )}
    </>
  );
}

/**
 * The default covers an undefined name, so callers can pass company?.displayName without a check
 * of their own.
 */
function Name({ name = MISSING }: { name?: string }) {
  return (
    <Text role="heading" defaultStyle={TextStyles.Compact.Bold.M}>
      {name}
    </Text>
  );
}

/**
 * The columns of 69% and 30% add up to 99%, so two figures fill a line and the next one wraps.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 48, height: 48, borderRadius: Radius.M },
  titles: { flex: 1, gap: Space.S2 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.S6 },
  left: { width: '69%', paddingRight: Space.S5 }, // has room for a price range
  right: { width: '30%' },
  basketHead: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  basketLogo: { width: 150, height: 50 },
  chip: {
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
  link: { color: legacyColors.secondary },
});
