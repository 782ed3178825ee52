/*
 * Draws a full-screen announcement that slowly grows while a spinner turns. `splashContent` picks
 * the words and the picture from the switch, and `EmphasisedText` draws its two rows of segments.
 * Nothing here ends the splash or navigates, so the parent decides how long it stays mounted.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { timing } from '@/platform/views/motion';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { type PlatformSwitch, splashContent } from './platformSwitch';

/** Shown while the user switches between the app's platforms. */
export function SplashScreenComponent(platformSwitch: PlatformSwitch) {
  // Held in state so that every render passes the same animated value to the view and the effect.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => timing(scale, { toValue: 1.2, duration: 3000 }).start(), [scale]);
  // Undefined for an unknown destination, which leaves the spinner alone on the screen.
  const announcement = splashContent(platformSwitch);

  return (
    <Animated.View style={[styles.screen, { transform: [{ scale }] }]}>
      {announcement && (
        <>
          <EmphasisedText pieces={announcement.title} size={18} />
          <Picture
            uri={`${ASSET_HOST}app/images/webp/splash/${announcement.picture}.webp`}
            style={styles.picture}
          />
          <EmphasisedText pieces={announcement.line} size={12} />
        </>
      )}
      <ActivityIndicator size="small" color={legacyColors.primary} />
    </Animated.View>
  );
}

/**
 * Bolds the segments at odd indexes: of "Moving to", "Fixed Deposit" and " platform", just index 1
 * is bold. The segments are also the keys, so one row can't repeat a segment.
 */
function EmphasisedText({ pieces, size }: { pieces: readonly string[]; size: number }) {
  return (
    <TextComponent style={[styles.text, { fontSize: size, lineHeight: size * 1.5 }]}>
      {pieces.map((piece, index) => (
        <TextComponent key={piece} style={index % 2 === 1 && styles.bold}>
          {piece}
        </TextComponent>
      ))}
    </TextComponent>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 80, height: 80 },
  text: { textAlign: 'center' },
  bold: { fontWeight: '700' },
});
