import { useState } from 'react';
import { ActivityIndicator, Platform, Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Video } from '@/platform/views/Video';
import { Icon } from '../Icon';

export interface VideoPlayerProps {
  /** Takes precedence over `url`. */
  youtubeVideoId?: string;
  /** The URL of a video file. */
  url?: string;
  /** Called by the close button; the parent hides the player. */
  close?(): void;
}

/**
 * The height of Android's three buttons, which are dark in all of our windows. The bar for gestures is
 * half as high, and adapts to what is below it. Some display sizes make 48 points a little less.
 */
const BUTTONS_HEIGHT = 40;

/** Plays a video on a black background. The parent presents it full screen. */
export function VideoPlayer({ youtubeVideoId = '', url = '', close }: VideoPlayerProps) {
  const { top, bottom } = useSafeAreaInsets();
  const [isBuffering, setBuffering] = useState(false);
  if (!youtubeVideoId && !url) return null;

  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top, borderBottomWidth: bottom },
        Platform.OS === 'android' && bottom >= BUTTONS_HEIGHT && styles.aboveButtons,
      ]}
    >
      <StatusBar barStyle="light-content" />
      <Pressable role="button" aria-label="Close" hitSlop={10} onPress={close} style={styles.close}>
        <Icon name="close" size={25} color="white" />
      </Pressable>
      <View style={styles.stage}>
        {isBuffering && (
          <ActivityIndicator
            size="large"
            color="lightgray"
            aria-label="Loading"
            style={styles.spinner}
          />
        )}
        {youtubeVideoId ? (
          <View style={styles.youtube}>
            <Video youtubeId={youtubeVideoId} />
          </View>
        ) : (
          <View style={styles.file}>
            <Video url={url} onBuffering={setBuffering} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black', borderBottomColor: 'black' },
  aboveButtons: { borderBottomColor: 'white' },
  close: { alignSelf: 'flex-end', margin: 10 },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { position: 'absolute', top: 330, left: 180, zIndex: 1 },
  // Shrinks on short screens, so that the player's controls stay visible.
  youtube: { width: '100%', height: 500, flexShrink: 1, marginTop: 200 },
  file: { width: '100%', height: 300 },
});
