/*
 * Shows customer stories as a horizontal row of cards under a heading, in one of two designs. The
 * tab design takes stories and loading flag from the store, while the page design requests the
 * stories on its own and is told by its parent whether to show placeholders. Both paths end in the
 * same presentational component, which decides between placeholders, cards and nothing at all.
 * Sizes and text styles that differ by design come from one lookup table, so the components hardly
 * branch on the design themselves.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FdService, type FdTestimonial } from '@/api/FdService';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { cardWidth } from '@/constants/metrics';
import { useRequest } from '@/hooks/useRequest';
import { ASSET_HOST } from '@/settings/company';
import { selectTestimonials, selectTestimonialsLoading } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Card } from './Card';
import type { FdDesign, FdSectionProps } from './design';
import { scaledWidth, styles as shared } from './styles';

/** What customers say. The home screen loads the tab's stories; a page loads them itself. */
export function TestimonialComponent({ design, fdLoader }: FdSectionProps) {
  return design === 'tab' ? <TabStories /> : <PageStories isLoading={fdLoader} />;
}

/**
 * A component of its own, because hooks may not be called conditionally: the store is read only in
 * the tab design, and the request is made only in the page design.
 */
function TabStories() {
  const testimonials = useAppSelector(selectTestimonials);
  const isLoading = useAppSelector(selectTestimonialsLoading);
  return <Stories design="tab" testimonials={testimonials} isLoading={isLoading} />;
}

/**
 * Declared outside the component, so the hook gets the same function on each render. A response
 * without inner data gives undefined, which Stories treats as an empty list.
 */
const getTestimonials = async () => (await FdService.getTestimonials()).data.data?.testimonials;

function PageStories({ isLoading }: { isLoading: boolean }) {
  // The request does not affect `isLoading`, which comes from the parent. If the parent has
  // finished while `data` is still undefined, the section is absent and appears once there are
  // stories.
  const { data } = useRequest(getTestimonials);
  return <Stories design="page" testimonials={data} isLoading={isLoading} />;
}

interface StoriesProps {
  design: FdDesign;
  testimonials?: readonly FdTestimonial[];
  isLoading: boolean;
}

function Stories({ design, testimonials = [], isLoading }: StoriesProps) {
  const { titleStyle, titlePlaceholder, width, height } = LOOKS[design];
  // Loading is tested first because the list is usually still empty then: loading with 0 stories
  // shows two placeholders, loaded with 0 stories removes the section along with its heading.
  if (!isLoading && testimonials.length === 0) return null;
  return (
    <View style={styles.section}>
      {isLoading ? (
        <SkeletonLoader {...titlePlaceholder} borderRadius={Radius.M} />
      ) : (
        <Text role="heading" style={titleStyle}>
          Happy Customer Stories
        </Text>
      )}
      <ScrollView
        horizontal
        scrollsToTop={false}
        bounces={design === 'page'}
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.stories}
      >
        {isLoading
          ? [1, 2].map((key) => (
              <SkeletonLoader key={key} width={width} height={height} borderRadius={Radius.M} />
            ))
          : testimonials.map((story, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a story has no id
              <Story key={index} design={design} story={story} />
            ))}
      </ScrollView>
    </View>
  );
}

function Story({ design, story }: { design: FdDesign; story: FdTestimonial }) {
  const { theme } = useTheme();
  const { width, text, name, profile } = LOOKS[design];
  // Depends on the current theme, so it can't be part of the style sheet, which is built once.
  // Only the page design applies it.
  const fill = { backgroundColor: Color.Fill.secondary[theme] };
  return (
    <Card style={[styles.story, { width }, design === 'page' && [styles.raised, fill]]}>
      <Picture uri={`${ASSET_HOST}app/images/fd/quotes.webp`} style={styles.quotes} />
      <Text defaultStyle={text} style={styles.text}>
        {story.desc}
      </Text>
      <View style={styles.customer}>
        <Picture uri={story.image} fit="cover" style={styles.avatar} />
        <View style={styles.author}>
          <Text defaultStyle={name}>{story.name}</Text>
          <Text defaultStyle={profile} color="mid">
            {story.profile}
          </Text>
        </View>
      </View>
    </Card>
  );
}

const { Regular, Medium, Semibold, Bold } = TextStyles.Compact;

/**
 * `text` grows to take up spare height, which keeps the customer at the bottom when a longer story
 * makes the row taller. `author` takes the width left beside the avatar, so long names wrap
 * instead of running out of the card.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  pageTitle: { ...TextStyles.Title['2XS'], marginHorizontal: Space.S7 },
  // The vertical padding keeps the shadows from being cut off.
  stories: { gap: Space.S6, paddingVertical: Space.S3, paddingHorizontal: Space.S7 },
  story: { gap: Space.S6 },
  raised: { borderWidth: 0, boxShadow: '0 1px 4px rgba(14, 15, 23, 0.2)' },
  quotes: { width: 28, height: 28 },
  text: { flexGrow: 1 },
  customer: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  avatar: { width: 44, height: 44, borderRadius: Radius.ROUND },
  author: { flex: 1 },
});

/**
 * Must stay below `styles`, since it reads `styles.pageTitle` as the module loads; the components
 * above read it only when they render. `height` is used for the placeholders alone, as real cards
 * grow with their text. The tab width is capped: if 220 scales to 200 the card is 200 wide, if it
 * scales to 250 it stays at 220.
 */
const LOOKS = {
  tab: {
    titleStyle: shared.title,
    titlePlaceholder: { width: '70%', height: 32, alignSelf: 'center' },
    width: scaledWidth(220),
    height: 248,
    text: Regular.S,
    name: Bold.XS,
    profile: Regular.XS,
  },
  page: {
    titleStyle: styles.pageTitle,
    titlePlaceholder: { width: '40%', height: 20, marginHorizontal: Space.S7 },
    width: cardWidth(280),
    height: 195,
    text: Semibold.XS,
    name: Medium.XS,
    profile: Medium['2XS'],
  },
} as const;
