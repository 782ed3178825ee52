import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset, UnlistedNewsItem } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Carousel } from '@/components/common/media/Carousel';
import { DashLine } from '@/components/common/text/DashLine';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { newsDate } from './newsDate';

const HEIGHT = 300;

interface Props {
  blogs: UnlistedEquityAsset['blogs'];
  loading: boolean;
}

export function NewsSection({ blogs, loading }: Props) {
  const { theme } = useTheme();
  if (loading) return <SkeletonLoader height={HEIGHT} borderRadius={Radius['2XL']} />;
  if (!blogs?.enable || !blogs.data?.length) return null;

  return (
    <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
      <Text defaultStyle={TextStyles.Title['3XS']} role="heading" style={styles.title}>
        In the news
      </Text>
      <View style={styles.rule}>
        <DashLine dashWidth={2} dashGap={2} strokeWidth={2} />
      </View>
      <Carousel
        aria-label="In the news"
        items={blogs.data}
        height={HEIGHT}
        loops
        period={4000}
        dots={{
          size: 10,
          bottom: Space.S9,
          color: Color.Fill.tertiary[theme],
          currentColor: Color.Fill.brand.primary[theme],
        }}
        renderItem={(item) => <NewsSlide item={item} />}
      />
    </View>
  );
}

function NewsSlide({ item }: { item: UnlistedNewsItem }) {
  const navigation = useNavigation();
  const { heading, description, publishDate, deepLink } = item;
  const openArticle = () => {
    if (!deepLink) return;
    navigation.navigate('MarketingWebViewScreen', { uri: deepLink, title: heading || 'News' });
  };

  return (
    <View style={styles.slide}>
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Compact.Medium.S} color="dim" numberOfLines={2}>
          {heading}
        </Text>
        <Text defaultStyle={TextStyles.Compact.Medium.M} numberOfLines={2}>
          {description}
        </Text>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
          {newsDate(publishDate)}
        </Text>
      </View>
      <RegularButton
        size="M"
        style="secondary"
        leadIcon="lightbulb-02"
        label="See insights"
        onPress={openArticle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: Radius['2XL'], overflow: 'hidden' },
  title: { padding: Space.S7 },
  rule: { flexDirection: 'row' },
  slide: { gap: Space.S9, paddingTop: Space.S11, paddingHorizontal: Space.S7 },
  texts: { height: 125, gap: Space.S5 },
});
