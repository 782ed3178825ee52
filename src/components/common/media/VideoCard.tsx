import { StyleSheet, View } from 'react-native';
import { cardWidth } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Picture } from '../Picture';
import { Svg } from '../Svg';
import { VideoTouchable } from './VideoTouchable';

interface Props {
  title?: string;
  /** A YouTube video ID. */
  videoId?: string;
  iconUrl?: string;
  /** Overlays a play icon on the thumbnail. */
  showPlayIcon?: boolean;
  onOpen?(): void;
}

/** A card that opens its video, if it has one. */
export function VideoCard({ title = '', videoId, iconUrl, showPlayIcon = false, onOpen }: Props) {
  const { theme } = useTheme();
  return (
    <VideoTouchable
      videoId={videoId}
      onOpen={onOpen}
      style={[
        styles.card,
        { borderColor: Color.Stroke.default[theme], backgroundColor: Color.Fill.default[theme] },
      ]}
    >
      <View style={styles.picture}>
        <Picture uri={iconUrl} fit="cover" style={StyleSheet.absoluteFill} />
        {showPlayIcon && (
          <View style={styles.overlay}>
            <Svg icon="play" stroke="white" />
          </View>
        )}
      </View>
      <Text defaultStyle={TextStyles.Compact.Regular.S} numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </VideoTouchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: cardWidth(280),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S7,
    padding: Space.S7,
    borderWidth: 1,
    borderRadius: 16,
  },
  picture: { width: 56, height: 56, borderRadius: Radius.ROUND, overflow: 'hidden' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.OverlayColors.default.LIGHT,
  },
  title: { flex: 1 },
});
