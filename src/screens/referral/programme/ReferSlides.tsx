import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/common/media/Carousel';
import type { DotStyle } from '@/components/common/media/CarouselDots';
import { Picture } from '@/components/common/Picture';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface ReferSlide {
  image?: string;
  title?: string;
  description?: string;
}

interface Props {
  slides: readonly ReferSlide[];
  height: number;
  imageHeight: number;
  dots: DotStyle;
}

const PERIOD_MS = 4000;

/** Slides that explain a referral programme. */
export const ReferSlides = ({ slides, height, imageHeight, dots }: Props) => (
  <Carousel
    aria-label="How it works"
    items={slides}
    height={height}
    loops
    period={PERIOD_MS}
    dots={dots}
    renderItem={({ image, title, description }) => (
      <View style={styles.slide}>
        <Picture uri={image} style={[styles.image, { height: imageHeight }]} />
        <Text defaultStyle={TextStyles.Title['3XS']} style={styles.text}>
          {title}
        </Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.text}>
          {description}
        </Text>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  slide: { alignItems: 'center', gap: Space.S4, paddingHorizontal: Space.S6 },
  image: { width: '100%' },
  text: { textAlign: 'center' },
});
