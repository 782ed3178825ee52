import { StyleSheet, View } from 'react-native';
import { TutorialCard } from '@/components/common/media/TutorialCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

/** Short investing videos, listed in remote config. */
export function ContentCardComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  const videos = useRemoteConfig('testYoutubeVideoIds')?.unlistedVideos;
  return (
    <HomeSection isLoading={isHomePageLoading} height={100}>
      <SectionHeading title="All you need to know" />
      <View style={styles.videos}>
        <TutorialCard videos={videos} />
      </View>
    </HomeSection>
  );
}

const styles = StyleSheet.create({ videos: { marginTop: 14 } });
