import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Sheet } from '@/components/common/sheets/Sheet';
import { timing } from '@/platform/views/motion';
import { useReducedMotion } from '@/platform/views/useReducedMotion';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space, type ThemedColor } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  visible: boolean;
  /** "accountSetup" says that it may take minutes. */
  screen?: 'accountSetup';
  /** Given once the request has taken too long for the user to be kept waiting. */
  onLeave?(): void;
}

/** Covers the page while a request runs. Without `onLeave` the user can't close it. */
export function ProcessingModal({ visible, screen, onLeave }: Props) {
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  const isSetup = screen === 'accountSetup';
  const title = isSetup ? 'Setting up your account' : 'Processing your request';

  return (
    <Sheet
      isOpen={visible}
      label={title}
      onBack={onLeave}
      padding={Space.S7}
      style={[
        styles.sheet,
        { minHeight: Math.max(240, height * 0.3), backgroundColor: Color.Canvas.alternate[theme] },
      ]}
    >
      <View style={styles.discs}>
        {DISCS.map((disc) => (
          <Disc key={disc.size} {...disc} />
        ))}
      </View>
      <Text
        role="status"
        defaultStyle={isSetup ? TextStyles.Paragraph.Regular.L : TextStyles.Paragraph.Regular.S}
        style={styles.text}
      >
        {title}
      </Text>
      {isSetup && (
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="dim" style={styles.text}>
          This may take up to 1-2 minutes...
        </Text>
      )}
      {onLeave && (
        <>
          {isSetup && (
            <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="dim" style={styles.text}>
              You can go on using the app. We will tell you how it ends.
            </Text>
          )}
          <RegularButton size="M" style="secondary" label="Close" onPress={onLeave} />
        </>
      )}
    </Sheet>
  );
}

interface DiscProps {
  size: number;
  color: ThemedColor;
  delay: number;
}

const DISCS: readonly DiscProps[] = [
  { size: 40, color: Color.Fill.validation.error, delay: 0 },
  { size: 80, color: Color.Fill.brand.primary, delay: 500 },
  { size: 120, color: Color.Fill.brand['primary-light'], delay: 1000 },
];

const PULSE = { toValue: 1, duration: 3000, easing: Easing.bezier(0, 0, 0.58, 1) };

/** The scale of the discs for users who have reduced motion. */
const STILL = 0.5;

const createPulseAnimation = (scale: Animated.Value, delay: number) =>
  Animated.sequence([Animated.delay(delay), Animated.loop(timing(scale, PULSE))]);

function Disc({ size, color, delay }: DiscProps) {
  const { theme } = useTheme();
  const [scale] = useState(() => new Animated.Value(0));
  const isReduced = useReducedMotion();
  useEffect(() => {
    if (isReduced) scale.setValue(STILL);
    if (isReduced !== false) return;
    const pulse = createPulseAnimation(scale, delay);
    pulse.start();
    return pulse.stop;
  }, [scale, delay, isReduced]);

  return (
    <Animated.View
      style={[
        styles.disc,
        {
          width: size,
          height: size,
          backgroundColor: color[theme],
          opacity: scale.interpolate({ inputRange: [0, 1], outputRange: [0.8, 0] }),
          transform: [{ scale }],
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', justifyContent: 'center', gap: Space.S5 },
  discs: { alignItems: 'center', justifyContent: 'center', width: 120, height: 120 },
  disc: { position: 'absolute', borderRadius: Radius.ROUND },
  text: { textAlign: 'center' },
});
