/*
 * Shows a heading and a row of video cards that scrolls sideways. The list of videos comes from
 * the remote config, so it can change without a change to the code here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { VideoCard } from '@/components/common/media/VideoCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { Text } from '@/theme/typography';
import { scaledWidth, styles as shared } from './styles';

/** Explainer videos about fixed deposits. */
export function FDVideoCard({ fdLoader }: { fdLoader: boolean }) {
  // Undefined if the config or its `fdVideos` is missing; the row is then empty under its heading.
  // The hook stays above the early return so that it runs on each render.
  const videos = useRemoteConfig('youtubeVideoIds')?.fdVideos;
  if (fdLoader) {
    return <SkeletonLoader width="90%" height={200} borderRadius={8} alignSelf="center" />;
  }
  return (
    <View style={styles.section}>
      <Text style={shared.title}>{'Understanding FDs for\nInformed Decisions'}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.videos}
      >
        {videos?.map(({ title, videoId, iconUrl }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: titles may be missing or repeat
          <VideoCard key={index} title={title} videoId={videoId} iconUrl={iconUrl} showPlayIcon />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding is on the scrolled content, not on the section, so cards can slide up to the
 * screen's edges.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  videos: { gap: 10, paddingHorizontal: scaledWidth(16) },
});
