import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { scaleFactor } from '@/constants/metrics';
import { Animation } from '@/platform/views/Animation';
import type { SlideContent } from '@/store/appData';
import { Text } from '@/theme/typography';

export function Slide({ lottieUrl, title, subTitle }: SlideContent) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.slide, { width }]}>
      <View style={styles.picture}>
        {!!lottieUrl && <Animation source={lottieUrl} loop={false} />}
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {!!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { height: '100%' },
  // Shrinks on short screens so the text and the button stay visible.
  picture: { height: 482 * scaleFactor, flexShrink: 1 },
  title: {
    color: 'black',
    fontSize: 24,
    lineHeight: 31,
    fontWeight: '600',
    textAlign: 'center',
  },
  subTitle: {
    marginTop: 10,
    paddingHorizontal: 24,
    color: '#494F6E',
    fontSize: 16,
    lineHeight: 25,
    textAlign: 'center',
  },
});
