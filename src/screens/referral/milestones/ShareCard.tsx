import { Image as ExpoImage } from 'expo-image';
import { type RefObject, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTimeout } from '@/hooks/useTimeout';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title: string;
  description: string;
  icon?: string;
  /** Called when the card can be captured. */
  onReady(card: RefObject<View | null>): void;
  onError(): void;
}

/** Between the end of a download and its picture on the screen. */
const DRAWING_MS = 100;

/** The picture of a badge that is shared, rendered out of sight. */
export function ShareCard({ title, description, icon, onReady, onError }: Props) {
  const card = useRef<View>(null);
  const after = useTimeout();
  const finish = () => after(() => onReady(card), DRAWING_MS);

  return (
    <View
      ref={card}
      aria-hidden
      collapsable={false}
      onLayout={icon ? undefined : finish}
      style={styles.card}
    >
      {icon && <BadgeIcon uri={icon} onLoad={finish} onError={onError} />}
      <Text defaultStyle={TextStyles.Title['2XS']} style={styles.text}>
        {title}
      </Text>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} style={styles.text}>
        {description}
      </Text>
    </View>
  );
}

interface IconProps {
  uri: string;
  onLoad(): void;
  onError(): void;
}

/**
 * Android can't capture the hardware bitmaps that `expo-image` shows. React Native's own image is
 * without them, but doesn't render SVG.
 */
const BadgeIcon = ({ uri, ...events }: IconProps) =>
  /\.svg(\?|$)/i.test(uri) ? (
    <ExpoImage source={uri} loading="eager" contentFit="contain" style={styles.icon} {...events} />
  ) : (
    <Image source={{ uri }} fadeDuration={0} resizeMode="contain" style={styles.icon} {...events} />
  );

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: -9999,
    left: -9999,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S5,
    width: 300,
    height: 500,
    padding: Space.S7,
    backgroundColor: GlobalColors.black,
  },
  icon: { width: 191, height: 191 },
  text: { color: GlobalColors.white, textAlign: 'center' },
});
