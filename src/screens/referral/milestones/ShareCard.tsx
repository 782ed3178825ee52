import { Image as ExpoImage } from 'expo-image';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title: string;
  description: string;
  icon?: string;
  /** Called when the card can be captured. */
  onReady(card: RefObject<View | null>): void;
}

/** An icon reports that it has loaded shortly before it is drawn. */
const DRAWING_MS = 100;
/** Then the badge is shared without its icon. */
const ICON_TIMEOUT_MS = 5000;

/** The picture of a badge that is shared, rendered out of sight. */
export function ShareCard({ title, description, icon, onReady }: Props) {
  const card = useRef<View>(null);
  const [iconState, setIconState] = useState<'loading' | 'loaded' | 'missing'>(
    icon ? 'loading' : 'missing',
  );

  const onIconSettled = useEffectEvent(() => onReady(card));
  useEffect(() => {
    const timer =
      iconState === 'loading'
        ? setTimeout(() => setIconState('missing'), ICON_TIMEOUT_MS)
        : setTimeout(() => onIconSettled(), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [iconState]);

  return (
    <View ref={card} aria-hidden collapsable={false} style={styles.card}>
      {icon && iconState !== 'missing' && (
        <BadgeIcon
          uri={icon}
          onLoad={() => setIconState('loaded')}
          onError={() => setIconState('missing')}
        />
      )}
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
    <ExpoImage
      accessibilityLabel=""
      source={uri}
      loading="eager"
      contentFit="contain"
      style={styles.icon}
      {...events}
    />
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
