/*
 * Places the videos from remote config under a heading, in a section that shows a skeleton while
 * the page loads.
 */
import { StyleSheet } from 'react-native';
import { TutorialCard } from '@/components/common/media/TutorialCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

/** Short investing videos, listed in remote config. */
export function ContentCardComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  // The config may be missing; `videos` is then undefined and is passed to `TutorialCard` as it
  // is.
  const videos = useRemoteConfig('testYoutubeVideoIds')?.unlistedVideos;
  return (
    <HomeSection isLoading={isHomePageLoading} height={100} style={styles.section}>
      <SectionHeading title="All you need to know" />
      <TutorialCard videos={videos} />
    </HomeSection>
  );
}

/**
 * Merged after the section's own style, so its top margin is kept.
 */
const styles = StyleSheet.create({ section: { gap: 14 } });
