import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { VideoModal } from '@/components/common/media/VideoModal';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useAppSelector } from '@/store/store';
import { Color, GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { listOf, recordOf, textOf } from '@/utils/readers';
import { across, styles as shared } from './styles';

/** Films that explain fixed deposits. */
export function FDVideoCard({ fdLoader }: { fdLoader: boolean }) {
  const videoIds = useAppSelector(({ appData }) => appData.appData?.youtubeVideoIds);
  const [isOpen, setIsOpen] = useState(false);
  const [videoId, setVideoId] = useState('');

  if (fdLoader) {
    return <SkeletonLoader width="90%" height={200} borderRadius={8} alignSelf="center" />;
  }
  const videos = listOf(recordOf(videoIds).fdVideos).map((video) => recordOf(video));
  const play = (id: string) => {
    setVideoId(id);
    setIsOpen(true);
  };
  return (
    <View style={styles.section}>
      <Text style={shared.title}>{'Understanding FDs for\nInformed Decisions'}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.videos}
      >
        {videos.map((video) => {
          const title = textOf(video.title);
          return (
            <Touchable key={title} onPress={() => play(textOf(video.videoId))} style={styles.video}>
              <View style={styles.thumbnail}>
                <Picture uri={textOf(video.iconUrl)} fit="cover" style={StyleSheet.absoluteFill} />
                <View style={styles.shade}>
                  <Svg icon="play" stroke="white" />
                </View>
              </View>
              <Text numberOfLines={2} style={[shared.bodyText, styles.title]}>
                {title}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
      <VideoModal
        isOpen={isOpen && videoId !== ''}
        youtubeVideoId={videoId}
        close={() => setIsOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  videos: { gap: 10, paddingHorizontal: across(16) },
  video: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: 280,
    padding: 12,
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: 16,
  },
  thumbnail: { width: 56, height: 56, borderRadius: 28, overflow: 'hidden' },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.OverlayColors.default.LIGHT,
  },
  title: { flex: 1 },
});
