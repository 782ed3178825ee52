/*
 * Shows a picture, a title and an optional line with a clock icon on a card that is touchable as a
 * whole. The video ID is handed straight to VideoTouchable, which handles the press, so nothing
 * here depends on whether there is a video.
 */
import { StyleSheet, View } from 'react-native';
import { VideoTouchable } from '@/components/common/media/VideoTouchable';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title?: string;
  /**
   * Left out or empty, the whole row goes, including its clock icon.
   */
  subTitle?: string;
  /** A YouTube video ID. */
  videoId?: string;
  iconUrl?: string;
}

/** A large card that opens its video, if it has one. */
export function VideoPoster({ title = '', subTitle = '', videoId, iconUrl }: Props) {
  const { theme } = useTheme();
  return (
    <VideoTouchable
      videoId={videoId}
      style={[styles.card, { backgroundColor: Color.Fill.default[theme] }]}
    >
      <Picture uri={iconUrl} style={styles.picture} />
      <Text defaultStyle={TextStyles.Title['2XS']}>{title}</Text>
      {subTitle !== '' && (
        <View style={styles.subTitle}>
          <Svg icon="clock" size={16} stroke={Color.Icon.mid[theme]} />
          <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.text}>
            {subTitle}
          </Text>
        </View>
      )}
    </VideoTouchable>
  );
}

/**
 * The width adds the padding on both sides to the picture's 200, so the picture fills the inside
 * exactly: a padding of 16 would give 232. Change the two widths together.
 */
const styles = StyleSheet.create({
  card: {
    width: 200 + 2 * Space.S7,
    gap: Space.S5,
    padding: Space.S7,
    borderRadius: Radius.M,
    boxShadow: '0 1px 4px rgba(14, 15, 23, 0.2)',
  },
  picture: { width: 200, height: 110 },
  subTitle: { flexDirection: 'row', gap: Space.S3 },
  text: { flex: 1 },
});
