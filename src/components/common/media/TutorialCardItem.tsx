import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Picture } from '../Picture';
import { logPress, type PressEvent } from '../pressEvent';
import { VideoModal } from './VideoModal';

/** Without an `eventName` of its own, opening the video is told as any other. */
export interface TutorialVideo extends PressEvent {
  title?: string;
  /** Of YouTube. */
  videoId?: string;
  iconUrl?: string;
}

/** A card that opens its video. */
export function TutorialCardItem({
  title = '',
  videoId = '',
  iconUrl,
  eventName = '',
  eventData,
}: TutorialVideo) {
  const { theme } = useTheme();
  const [visible, setVisible] = useState(false);

  const open = () => {
    setVisible(true);
    logPress(
      eventName
        ? { eventName, eventData }
        : { eventName: ANALYTICS_EVENTS.Home_Video.eventName, eventData: { title, videoId } },
    );
  };

  return (
    <>
      <Pressable
        role="button"
        onPress={open}
        style={[
          styles.card,
          { borderColor: Color.Stroke.default[theme], backgroundColor: Color.Fill.default[theme] },
        ]}
      >
        <Picture uri={iconUrl} fit="cover" style={styles.picture} />
        <View style={styles.text}>
          <Text defaultStyle={TextStyles.Compact.Regular.S} numberOfLines={2}>
            {title}
          </Text>
        </View>
      </Pressable>
      {videoId !== '' && (
        <VideoModal isOpen={visible} youtubeVideoId={videoId} close={() => setVisible(false)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 280,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S7,
    padding: Space.S7,
    borderWidth: 1,
    borderRadius: 16,
  },
  picture: { width: 56, height: 56, borderRadius: Radius.ROUND },
  text: { flex: 1, gap: Space.S2 },
});
