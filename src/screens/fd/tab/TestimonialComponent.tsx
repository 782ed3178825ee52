import { ScrollView, StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { selectTestimonials, selectTestimonialsLoading } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { scaledWidth, styles as shared } from './styles';

export function TestimonialComponent() {
  const testimonials = useAppSelector(selectTestimonials);
  const isLoading = useAppSelector(selectTestimonialsLoading);
  return (
    <View style={styles.section}>
      {isLoading ? (
        <SkeletonLoader width="70%" height={32} borderRadius={8} alignSelf="center" />
      ) : (
        <Text style={shared.title}>Happy Customer Stories</Text>
      )}
      <ScrollView
        horizontal
        bounces={false}
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.stories}
      >
        {testimonials.map(({ desc, image, name, profile }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a story has no id, and its texts may be missing
          <View key={index} style={styles.story}>
            <Picture uri={`${ASSET_HOST}app/images/fd/quotes.webp`} style={styles.quotes} />
            <Text style={[shared.bodyText, styles.text]}>{desc}</Text>
            <View style={[shared.row, styles.customer]}>
              <Picture uri={image} fit="cover" style={styles.avatar} />
              <View style={styles.author}>
                <Text style={styles.name}>{name}</Text>
                <Text style={styles.profile}>{profile}</Text>
              </View>
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  stories: { gap: 12, paddingHorizontal: scaledWidth(16) },
  story: {
    gap: 12,
    width: scaledWidth(220),
    padding: 16,
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  quotes: { width: 28, height: 28 },
  text: { flexGrow: 1 },
  customer: { gap: 8 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  author: { flex: 1 },
  name: { fontSize: 12, fontWeight: '700', color: 'black' },
  profile: { fontSize: 12, color: 'black' },
});
