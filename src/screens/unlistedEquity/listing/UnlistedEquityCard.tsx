import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { formatPriceRange } from '@/components/unlistedEquity/priceLadder';
import { showAlert } from '@/platform/alert';
import { Colors } from '@/theme/appStyles';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { describeShare, shortenDescription } from './cardTexts';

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
  const { theme } = useTheme();
  const { ISIN: isin = '', product: assetCode = '', company } = item;
  return (
    <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
      {item.isBasket ? <BasketSummary item={item} /> : <ShareSummary item={item} />}
      <RegularButton
        size="M"
        width="100%"
        label="View details"
        aria-label={company?.displayName && `View details of ${company.displayName}`}
        onPress={() => goToAssetDetails({ isin, assetCode })}
      />
    </View>
  );
}

function ShareSummary({ item }: SummaryProps) {
  const { company, distribution } = item;
  const priceRange = formatPriceRange(item);
  const subtitle = describeShare(item);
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
        <Figure
          isWide
          label={priceRange ? 'Price Range' : 'Price Per Share'}
          value={priceRange ?? formatRupees(item.price?.price)}
        />
        <Figure label="Min. Units" value={item.minUnits} />
        <Figure isWide label="Market Cap" value={distribution?.marketCap} />
        <Figure label="PE(x)" value={distribution?.priceToEarningsRatio} />
      </View>
    </>
  );
}

function BasketSummary({ item: { company, price } }: SummaryProps) {
  const { theme } = useTheme();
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
      <Figure isWide label="Min. Investment" value={formatRupees(price?.price)} />
      {!!description && (
        <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
          {shortenDescription(description)}{' '}
          <Text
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

function Name({ name = MISSING }: { name?: string }) {
  return (
    <Text role="heading" defaultStyle={TextStyles.Compact.Bold.M}>
      {name}
    </Text>
  );
}

interface FigureProps {
  label: string;
  value?: string | number;
  /** In the left column, which has room for a price range. */
  isWide?: boolean;
}

function Figure({ label, value = '', isWide = false }: FigureProps) {
  return (
    <View style={[styles.figure, isWide && styles.wide]}>
      <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
        {label}
      </Text>
      <Text defaultStyle={TextStyles.Compact.Bold.M}>{String(value) || MISSING}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.S7, padding: Space.S7, borderWidth: 1, borderRadius: Radius.XL },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 48, height: 48, borderRadius: Radius.M },
  titles: { flex: 1, gap: Space.S2 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.S6 },
  figure: { width: '30%', gap: Space.S2 },
  wide: { width: '69%', paddingRight: Space.S5 },
  basketHead: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  basketLogo: { width: 150, height: 50 },
  chip: {
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
  link: { color: Colors.secondary },
});
