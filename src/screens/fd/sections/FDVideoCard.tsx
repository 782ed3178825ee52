/*
 * Shows the videos named in remote config in a horizontal scroller. On the tab they are VideoCards
 * under a heading, on a page VideoPosters without one. Loading differs too: the tab swaps the
 * whole section for one skeleton, while a page keeps the scroller and swaps the single videos.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { VideoCard } from '@/components/common/media/VideoCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import type { FdSectionProps } from './design';
import { SectionSkeleton } from './SectionSkeleton';
import { scaledWidth, styles as shared } from './styles';
import { VideoPoster } from './VideoPoster';

/** Explainer videos about fixed deposits. */
export function FDVideoCard({ design, fdLoader }: FdSectionProps) {
  // Missing config and config without fdVideos both end as an empty list, so the map below needs
  // no check.
  const videos = useRemoteConfig('youtubeVideoIds')?.fdVideos ?? [];
  const isTab = design === 'tab';
  if (isTab && fdLoader) {
    return <SectionSkeleton design={design} height={200} />;
  }

  // The order of the checks matters. On the tab the loading state has already returned above, so
  // the first line needs no test for it; the last line is reached only by a page that is loading,
  // which gives one placeholder for each video. The index serves as the key.
  const renderVideo = (video: (typeof videos)[number], index: number) => {
    if (isTab) return <VideoCard key={index} {...video} showPlayIcon />;
    if (!fdLoader) return <VideoPoster key={index} {...video} />;
    return <SkeletonLoader key={index} width={250} height={200} borderRadius={Radius.M} />;
  };
  return (
    <View style={styles.section}>
      {isTab && (
        <Text role="heading" defaultStyle={shared.title}>
          {'Understanding FDs for\nInformed Decisions'}
        </Text>
      )}
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.videos, !isTab && styles.posters]}
      >
        {videos.map(renderVideo)}
      </ScrollView>
    </View>
  );
}

/**
 * On a page posters follows videos in the style array, so its gap of 15 replaces the 10, while the
 * horizontal padding of videos still applies.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  videos: { gap: 10, paddingHorizontal: scaledWidth(Space.S7) },
  // The vertical padding keeps the shadows from being cut off.
  posters: { gap: 15, paddingVertical: Space.S3 },
});
