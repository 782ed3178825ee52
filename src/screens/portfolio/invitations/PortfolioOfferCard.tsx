import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { OfferBanner, UserStateRecord } from '@/api/userRecords';
import { Carousel } from '@/components/common/media/Carousel';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const HEIGHT = 100;

export function PortfolioOfferCard({ currentUserState }: { currentUserState: UserStateRecord }) {
  const { theme } = useTheme();
  const offers = currentUserState.offerBanner?.filter(({ isVisible }) => isVisible) ?? [];
  return (
    <View style={[styles.frame, { borderColor: Color.Stroke.mid[theme] }]}>
      <Carousel
        aria-label="Offers"
        items={offers}
        height={HEIGHT}
        loops
        period={4000}
        dots={{
          size: 5,
          bottom: 10,
          color: Color.Text.static['always-white'][theme],
          currentColor: Color.Text.brand.primary[theme],
        }}
        renderItem={(offer) => <Offer offer={offer} hasDots={offers.length > 1} />}
      />
    </View>
  );
}

function Offer({ offer, hasDots }: { offer: OfferBanner; hasDots: boolean }) {
  const { theme } = useTheme();
  const navigation = useNavigation();
  const { title, subTitle, appRedirectionUrl } = offer;
  const { category = '', isin = '', productCode: assetCode = '' } = appRedirectionUrl?.params ?? {};
  const openShare = () =>
    navigation.navigate('UnlistedEquityAssetDetailsScreen', { category, isin, assetCode });

  return (
    <View
      style={[
        styles.slide,
        { backgroundColor: Color.Fill.brand['primary-light'][theme] },
        hasDots && styles.aboveDots,
      ]}
    >
      <Touchable onPress={openShare} style={styles.texts}>
        {/* One text, so that the two share the lines that there is room for. */}
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} numberOfLines={3}>
          <Text defaultStyle={TextStyles.Paragraph.Semibold.S}>{title}</Text>
          {subTitle && `\n${subTitle}`}
        </Text>
      </Touchable>
      <Svg icon="arrow-right" size={16} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: Space.S3, borderWidth: 1, borderStyle: 'dashed', borderRadius: Radius.L },
  slide: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    height: HEIGHT,
    paddingHorizontal: Space.S5,
    borderRadius: Radius.M,
  },
  aboveDots: { paddingBottom: Space.S8 },
  texts: { flex: 1, height: '100%', justifyContent: 'center' },
});
