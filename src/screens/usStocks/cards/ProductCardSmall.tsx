import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { useIsCovered } from '@/hooks/useIsCovered';
import { Marquee } from '@/platform/views/Marquee';
import { useReducedMotion } from '@/platform/views/useReducedMotion';
import { ASSET_HOST } from '@/settings/company';
import { Radius } from '@/theme/tokens';

const LOGOS = [1, 2, 3, 4, 5, 6].map(
  (number) => `${ASSET_HOST}app/images/product+card+small/product-0${number}.png`,
);
const SEQUENCE = [...LOGOS, ...LOGOS];
const LOGO_SIZE = 32;
const LOGO_MARGIN = 5;
const SEQUENCE_WIDTH = SEQUENCE.length * (LOGO_SIZE + 2 * LOGO_MARGIN);

/** An endless strip of company logos. */
export function ProductCardSmall() {
  const { width } = useWindowDimensions();
  const isCovered = useIsCovered();
  const isReduced = useReducedMotion();
  // One more than fits, so that the jump back to the start can't be seen.
  const logos = Array(Math.ceil(width / SEQUENCE_WIDTH) + 1)
    .fill(SEQUENCE)
    .flat();

  return (
    <View aria-hidden style={styles.strip}>
      <Marquee
        distance={SEQUENCE_WIDTH}
        duration={13_000}
        isStill={isCovered || isReduced !== false}
      >
        {logos.map((uri, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the logos never reorder
          <Picture key={index} uri={uri} style={styles.logo} />
        ))}
      </Marquee>
      <Fade colors={['#FFFFFF', '#FFFFFF00']} style={styles.left} />
      <Fade colors={['#FFFFFF00', '#FFFFFF']} style={styles.right} />
    </View>
  );
}

interface FadeProps {
  colors: readonly [string, string];
  style: ViewStyle;
}

const Fade = ({ colors, style }: FadeProps) => (
  <LinearGradient colors={colors} start={[0, 0.5]} end={[1, 0.5]} style={[styles.fade, style]} />
);

const styles = StyleSheet.create({
  strip: { height: 36, justifyContent: 'center', overflow: 'hidden' },
  logo: { width: LOGO_SIZE, height: LOGO_SIZE, marginHorizontal: LOGO_MARGIN },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 36 },
  left: { left: 0, borderTopRightRadius: Radius.ROUND, borderBottomRightRadius: Radius.ROUND },
  right: { right: 0, borderTopLeftRadius: Radius.ROUND, borderBottomLeftRadius: Radius.ROUND },
});
