import { ScrollView, StyleSheet } from 'react-native';
import { Space } from '@/theme/tokens';
import { TutorialCardItem, type TutorialVideo } from './TutorialCardItem';

interface Props {
  videos?: readonly TutorialVideo[];
}

/** A row of video cards that scrolls sideways, out to both edges of the screen. */
export function TutorialCard({ videos = [] }: Props) {
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {videos.map((video, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two cards may show the same video
        <TutorialCardItem key={index} {...video} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flex: 1, marginVertical: 10, marginHorizontal: -Space.S7 },
  cards: { alignItems: 'center', gap: 12, paddingHorizontal: Space.S7 },
});
